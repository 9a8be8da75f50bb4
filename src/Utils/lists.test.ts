/*
 * Runs the list and record helpers on literal values and compares what comes back. No mocks stand
 * in for other modules and no state outlives a test, so the tests can run in any order. Much of
 * the input is deliberately odd: values that are no list, repeated ids, keys that objects already
 * know, callbacks that throw.
 */
import { eqValues } from './comparisons';
import {
  getFinalLocationSearchToShow,
  getFirstUpdateArray,
  getSortedListByDateTime,
  getUniqueListBy,
  arrayToJson,
} from './recordLists';
import { filterV2, find, findIndex, forOf, mapV2 } from './lists';

test.each([undefined, null, {}, 'text', 5])('%p counts as an empty list', (value) => {
  // The cast brings in values that the parameter type refuses.
  const noList = value as never[];
  const visit = jest.fn();
  forOf(noList, visit);
  expect([mapV2(noList, visit), filterV2(noList, visit)]).toEqual([[], []]);
  expect([find(noList, visit), findIndex(noList, visit)]).toEqual([undefined, -1]);
  expect(visit).not.toHaveBeenCalled();
});

test('a record that comes again takes the place of the first and the content of the last', () => {
  const list = [{ id: 1, name: 'old' }, { id: 2 }, { id: 1, name: 'new' }];
  expect(getUniqueListBy(list)).toEqual([{ id: 1, name: 'new' }, { id: 2 }]);
  // Empty entries are dropped, not kept as one shared record.
  expect(getUniqueListBy([null, undefined])).toEqual([]);
});

test('keys of foreign origin make ordinary members', () => {
  // On an ordinary object, assigning to `__proto__` sets the prototype and adds no key, so
  // `Object.keys` would miss the first id.
  const table = arrayToJson([{ id: '__proto__' }, { id: 'constructor' }]);
  expect(Object.keys(table)).toEqual(['__proto__', 'constructor']);
  // An ordinary object would inherit `constructor`, and a lookup by that id would find something
  // in an empty table.
  expect(arrayToJson([]).constructor).toBeUndefined();
});

test('only the first match is changed, records by merging', () => {
  const list = [
    { id: 1, a: 1 },
    { id: 2, a: 1 },
    { id: 2, a: 1 },
  ];
  const changed = getFirstUpdateArray(
    list,
    ({ id }) => id === 2,
    () => ({ a: 5 }),
  );
  expect(changed).toEqual([
    { id: 1, a: 1 },
    { id: 2, a: 5 },
    { id: 2, a: 1 },
  ]);
  // Items that are no records are replaced by the result: 2 becomes 20.
  expect(
    getFirstUpdateArray(
      [1, 2],
      (item) => item === 2,
      (item) => item * 10,
    ),
  ).toEqual([1, 20]);
  const fail = () => {
    throw new Error();
  };
  // `toBe` asks for the very same array: when a callback throws, the given list comes back, not a
  // copy.
  expect(getFirstUpdateArray(list, fail, fail)).toBe(list);
});

test('records are sorted by date, unreadable dates count as the oldest', () => {
  const list = ['2026-01-02', 'rubbish', '2026-01-03'].map((createdAt) => ({ createdAt }));
  // The last two characters are enough to tell the entries apart; "sh" is the end of "rubbish".
  const days = (newestFirst: boolean) =>
    getSortedListByDateTime(list, newestFirst).map(({ createdAt }) => createdAt.slice(-2));
  expect([days(true), days(false)]).toEqual([
    ['03', '02', 'sh'],
    ['sh', '02', '03'],
  ]);
});

// Neither order nor repetition counts: the second list of the first case holds 2 twice and still
// matches.
test.each([
  [[{ a: 1 }, 2], [2, { a: 1 }, 2], true],
  [[1], [1, 2], false],
  [[1, 2], [1], false],
  [null, [1], false],
  [null, undefined, true],
])('%j and %j hold the same values: %p', (a, b, same) => expect(eqValues(a, b)).toBe(same));

test('a place that several sources have found is listed once', () => {
  const [beach, other, again] = [
    { name: 'My Khe', address: 'Da Nang', id: 1 },
    { name: 'My Khe', address: 'Quang Ngai', id: 2 },
    { name: 'My Khe', address: 'Da Nang', id: 3 },
  ];
  // Name and address decide together: `other` shares only the name and stays, `again` differs only
  // in its id and goes.
  expect(getFinalLocationSearchToShow([beach, other, again])).toEqual([beach, other]);
  expect(getFinalLocationSearchToShow(null)).toEqual([]);
});
