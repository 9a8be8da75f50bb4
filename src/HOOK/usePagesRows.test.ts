import { keepRows } from './usePagesRows';

const toRows = (ids: number[]) => ids.map((id) => ({ id }));

test.each([
  { what: 'a new row above waits', former: [1, 2], rows: [9, 1, 2], shown: [1, 2] },
  { what: 'a further page follows', former: [1, 2], rows: [1, 2, 3], shown: [1, 2, 3] },
  { what: 'a deleted row goes', former: [1, 2, 3], rows: [1, 3], shown: [1, 3] },
  {
    what: 'a new first page takes nothing away',
    former: [1, 2, 3],
    rows: [9, 1],
    isPart: true,
    shown: [1, 2, 3],
  },
  {
    what: 'a quite different one comes after',
    former: [1, 2],
    rows: [8, 9],
    isPart: true,
    shown: [1, 2, 8, 9],
  },
])('$what', ({ former, rows, isPart = false, shown }) => {
  const change = { shown: toRows(former), former: toRows(former), rows: toRows(rows), isPart };
  expect(keepRows(change)).toEqual(toRows(shown));
});

test('rows are always the newest records', () => {
  const former = [{ id: 1, name: 'old' }];
  const rows = [{ id: 1, name: 'new' }];
  expect(keepRows({ shown: former, former, rows, isPart: false })).toEqual(rows);
});
