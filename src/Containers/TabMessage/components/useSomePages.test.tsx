/*
 * Runs useSomePages on top of the real usePages, with a list of 8 ids of which those above 4 are
 * shown. Requests are collected instead of sent, and the test answers them by hand.
 */
import { act, renderHook } from '@testing-library/react-native';

import { usePages, type PageRequest } from '@/HOOK/usePages';

import { useSomePages } from './useSomePages';

test('where all of the first pages are left out, the next ones follow until somebody shows or the list ends', () => {
  const requests: PageRequest[] = [];
  const { result, rerender } = renderHook(
    ({ ids }: { ids: number[] }) =>
      useSomePages(
        usePages({
          rows: ids.map((id) => ({ id })),
          hasMore: ids.length < 8,
          ask: (page) => requests.push(page),
        }),
        ({ id }) => id > 4,
      ),
    { initialProps: { ids: [] as number[] } },
  );
  // Plays the arrival of a page: the rows grow to ids 1 up to count, then the latest request is
  // called back. Gives the offsets asked for so far and the ids shown.
  const answer = (count: number) => {
    rerender({ ids: Array.from({ length: count }, (_, index) => index + 1) });
    act(() => requests.at(-1)!.callback());
    return [requests.map(({ offset }) => offset), result.current.rows.map(({ id }) => id)];
  };
  // Ids 1 and 2 both fail the test, so offset 2 is asked for without a call to ON_LOAD_MORE from
  // here.
  expect(answer(2)).toEqual([[0, 2], []]);
  expect(result.current.isLoading).toBe(true);
  expect(answer(4)).toEqual([[0, 2, 4], []]);
  // Ids 5 and 6 now show, so no request for offset 6 follows by itself.
  expect(answer(6)).toEqual([
    [0, 2, 4],
    [5, 6],
  ]);
  act(() => result.current.ON_LOAD_MORE());
  expect(answer(8)).toEqual([
    [0, 2, 4, 6],
    [5, 6, 7, 8],
  ]);
});
