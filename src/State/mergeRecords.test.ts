import { mergeRecords } from './mergeRecords';

const copy = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));

test.each([
  [
    'an empty value clears, a missing one keeps',
    { a: 1, b: 2, c: 3 },
    { a: null, b: undefined },
    { a: null, b: undefined, c: 3 },
  ],
  [
    'records merge at every depth',
    { a: { b: 1, c: { d: 1 } } },
    { a: { c: { e: 2 } } },
    { a: { b: 1, c: { d: 1, e: 2 } } },
  ],
  ['lists are replaced whole', { a: [{ id: 1, b: 1 }, 2] }, { a: [{ id: 1 }] }, { a: [{ id: 1 }] }],
  [
    'a record takes the place of a text, and back',
    { a: 'x', b: {} },
    { a: { c: 1 }, b: '' },
    { a: { c: 1 }, b: '' },
  ],
])('%s', (_, held, newer, expected) => {
  const before = copy(held);
  expect(mergeRecords<object>(held, newer)).toStrictEqual(expected);
  expect(held).toEqual(before);
});

test('what is the same stays the same object', () => {
  const held = { 1: { id: 1, tags: [{ a: 1 }] }, 2: { id: 2, tags: [] as object[] } };
  expect(mergeRecords(held, copy(held))).toBe(held);
  const merged = mergeRecords(held, { ...copy(held), 2: { id: 2, tags: [{}] } });
  expect(merged[1]).toBe(held[1]);
});
