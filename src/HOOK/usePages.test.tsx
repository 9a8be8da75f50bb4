/*
 * Plays lists against `usePages`: `start` renders the hook and records each `PageRequest` instead
 * of sending it. The test then acts as store and server: `rerender` brings the rows, `answer` ends
 * a request through its callback, and `asked` gives the offsets requested since the last look.
 * Rows are given before the answer, so the hook has them when the request ends. User, navigation
 * and network are replaced too, which lets a test play a log-in, a lost focus or a lost line.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ComponentProps, type ReactNode } from 'react';

import { network } from '@/Device/network';
import { LineFailure } from '@/Utils/lineFailure';
import { endAttempts } from '@/Utils/retryOffers';
import { setStoreHandle } from '@/Utils/storeHandle';

import { usePages, type PageRequest } from './usePages';

jest.mock('@/Utils/flashMessage', () => ({ showErrorMessage: jest.fn(), getMessageError: () => '' }));
/**
 * Records each offer of a retry; its second argument is the function that tries again.
 */
const mockOffer = jest.fn<void, [message: string, tryAgain: () => void]>();
jest.mock('@/Utils/retryOffers', () => ({ beginAttempt: () => mockOffer, endAttempts: jest.fn() }));
beforeEach(() => jest.clearAllMocks());
let mockUserId: number | null = null;
/**
 * Reads `mockUserId` anew on each call, so a test changes the user by setting the variable and
 * drawing again.
 */
const mockState = () => ({ profile: { currentUserId: mockUserId, objectUsers: {} } });
jest.mock('./useAppStore', () => ({
  useAppSelector: (select: (store: object) => unknown) => select(mockState()),
}));
setStoreHandle({ getState: mockState, dispatch: () => undefined });

/**
 * Without `total` the hook is not told whether more rows exist and has to find the end by itself;
 * with `ids: [1, 2]` and `total: 4` it hears that there are more.
 */
type Given = { ids: number[]; total?: number; filter?: string; isNeeded?: boolean; created?: number };

type Navigation = ComponentProps<typeof NavigationContext.Provider>['value'];

const start = (given: Given = { ids: [] }, navigation?: object) => {
  const requests: PageRequest[] = [];
  let seen = 0;
  const useList = ({ ids, total, filter, isNeeded, created }: Given) =>
    usePages(
      {
        rows: ids.map((id) => ({ id })),
        hasMore: total === undefined ? undefined : ids.length < total,
        ask: (page) => requests.push(page),
        isNeeded,
        renewedBy: created,
      },
      [filter, { sameContent: true }],
    );
  const { result, rerender, unmount } = renderHook(useList, {
    initialProps: given,
    // Without `navigation` the context is undefined, as for a list outside a navigator.
    wrapper: ({ children }: { children: ReactNode }) =>
      createElement(NavigationContext.Provider, { value: navigation as Navigation }, children),
  });
  return {
    rerender,
    unmount,
    requests,
    pages: () => result.current,
    ids: () => result.current.rows.map(({ id }) => id),
    act: (name: 'ON_REFRESH' | 'ON_RETRY' | 'ON_LOAD_MORE') => act(() => result.current[name]()),
    /** What has been asked for since the last look. */
    asked() {
      // Looking moves the mark, so a second look without new requests gives an empty list.
      const offsets = requests.slice(seen).map(({ offset }) => offset);
      seen = requests.length;
      return offsets;
    },
    // Answers the newest request unless an older one is given, which is how a late answer is
    // played.
    answer: (error?: unknown, request = requests.at(-1)!) => act(() => request.callback(error)),
  };
};
const failure = new LineFailure();
const noPlace = { attach: jest.fn(), follow: jest.fn(), keepText: jest.fn(), showStart: jest.fn() };

test('further pages wait for the first one; an empty one ends the list until it is pulled', () => {
  const list = start();
  list.rerender({ ids: [1, 2] });
  // The first page is still on its way, so this asks for nothing.
  list.act('ON_LOAD_MORE');
  expect(list.asked()).toEqual([0]);
  list.answer();

  list.act('ON_LOAD_MORE');
  // The page at 2 has just been asked for; a second call does not ask twice.
  list.act('ON_LOAD_MORE');
  expect(list.asked()).toEqual([2]);
  list.answer();
  expect(list.pages().isAtEnd).toBe(false);
  list.act('ON_LOAD_MORE');
  expect(list.asked()).toEqual([]);

  // A pull forgets the end that the empty page had set, so paging works again afterwards.
  list.act('ON_REFRESH');
  list.answer();
  list.act('ON_LOAD_MORE');
  expect(list.asked()).toEqual([0, 2]);

  // Only a list of several pages says that it has been seen whole.
  list.rerender({ ids: [1, 2, 3] });
  list.answer();
  list.act('ON_LOAD_MORE');
  list.answer();
  expect(list.asked()).toEqual([3]);
  expect(list.pages().isAtEnd).toBe(true);
});

test('a page of known rows, moved there by as many newer records, does not end the list', () => {
  const list = start();
  list.rerender({ ids: [1, 2], total: 4 });
  list.answer();
  list.act('ON_LOAD_MORE');
  // Two new ones stand before them now.
  list.rerender({ ids: [1, 2], total: 6 });
  list.answer();
  // The page at 2 brought only known rows while the total grew from 4 to 6, so the page at 4
  // follows without another call.
  expect(list.asked()).toEqual([0, 2, 4]);
  list.rerender({ ids: [1, 2, 3], total: 6 });
  list.answer();
  list.act('ON_LOAD_MORE');
  // Three rows, moved by two newer records, make the next page begin at 5 and not at 3.
  expect(list.asked()).toEqual([5]);

  list.answer();
  // The page at 5 brings nothing new, so 7 is tried at once. That lies beyond the total of 6, and
  // its empty answer ends the list.
  expect(list.asked()).toEqual([7]);
  list.answer();
  expect(list.asked()).toEqual([]);
  expect(list.pages().isAtEnd).toBe(true);
});

test('a list goes on behind as many newer records as it has rows', () => {
  const list = start();
  // Loads three pages of two rows each; after the third no further one is asked for.
  for (const total of [2, 4, 6]) {
    list.rerender({ ids: [1, 2, 3, 4, 5, 6].slice(0, total), total: 8 });
    list.answer();
    if (total < 6) list.act('ON_LOAD_MORE');
  }
  list.asked();
  // Six new ones stand before them now.
  const known = { ids: [1, 2, 3, 4, 5, 6], total: 14 };
  list.act('ON_LOAD_MORE');
  list.rerender(known);
  for (let page = 0; page < 3; page++) list.answer();
  // Six newer records and six known rows put the first unknown row at offset 12. The pages at 6, 8
  // and 10 bring nothing new, and each leads to the next.
  expect(list.asked()).toEqual([6, 8, 10, 12]);
  list.rerender({ ...known, ids: [...known.ids, 7, 8] });
  list.answer();
  expect(list.pages().isAtEnd).toBe(false);
});

test('who has taken away all rows goes on with what comes after them; a search that finds nothing is over', () => {
  const list = start({ ids: [1, 2], total: 5, filter: 'a' });
  list.answer();
  // One row is left, so its neighbour's removal asks for nothing.
  list.rerender({ ids: [2], total: 4, filter: 'a' });
  expect(list.asked()).toEqual([0]);
  // Now none is left though the total is still 3, so the first page is asked for again without a
  // pull.
  list.rerender({ ids: [], total: 3, filter: 'a' });
  expect(list.asked()).toEqual([0]);
  expect(list.pages().isLoading).toBe(true);
  list.rerender({ ids: [3, 4], total: 3, filter: 'a' });
  list.answer();

  // In the first round the former rows are still there when the filter changes, in the second
  // there are none. Either way the empty result is asked for once and not over and over.
  for (const ids of [[3, 4], []]) {
    list.rerender({ ids, filter: `${ids.length} found` });
    list.rerender({ ids: [], filter: `${ids.length} found` });
    list.answer();
    expect(list.asked()).toEqual([0]);
    list.rerender({ ids: [3, 4], filter: 'all' });
    list.answer();
    list.asked();
  }
});

test('a pull takes over from a page on its way, and joins a first page', () => {
  const list = start({ ids: [1], total: 3 });
  // The first page is still on its way: the pull sends no second request, but it does show as a
  // pull.
  list.act('ON_REFRESH');
  expect(list.pages()).toMatchObject({ isLoading: true, isPulled: true });
  expect(list.asked()).toEqual([0]);
  list.answer();

  list.act('ON_LOAD_MORE');
  const [, overtaken] = list.requests;
  list.act('ON_REFRESH');
  // The overtaken page fails late. That must neither end the pull nor mark the list as failed.
  list.answer(failure, overtaken);
  expect(list.pages()).toMatchObject({ isLoading: true, isPulled: true, hasFailed: false });
  list.answer();
  expect(list.pages()).toMatchObject({ isLoading: false, isPulled: false });
});

test('what has failed is asked for again: by a press, or when the line is back', () => {
  let report: Parameters<typeof network.onChange>[0] = () => undefined;
  jest.spyOn(network, 'onChange').mockImplementation((listener) => {
    report = listener;
    return () => undefined;
  });
  const list = start({ ids: [], total: 4 });
  list.answer(failure);
  expect(list.pages()).toMatchObject({ hasFailed: true, isLoading: false });
  list.act('ON_RETRY');
  list.rerender({ ids: [1, 2], total: 4 });
  list.answer();

  list.act('ON_LOAD_MORE');
  list.answer(failure);
  // After a failed page, scrolling alone does not ask again; otherwise each move at the end of the
  // list would repeat the failure.
  list.act('ON_LOAD_MORE');
  expect(list.asked()).toEqual([0, 0, 2]);
  act(() => report({ isConnected: false, isInternetReachable: false }));
  expect(list.pages().isOffline).toBe(true);
  // Null means that reachability is not known yet. Being connected is enough to ask again for the
  // page at 2.
  act(() => report({ isConnected: true, isInternetReachable: null }));
  expect(list.asked()).toEqual([2]);
  list.rerender({ ids: [1, 2], total: 2 });
  list.answer();

  list.act('ON_REFRESH');
  list.answer(failure);
  // A lost line makes no offer, while the server error below does.
  expect(mockOffer).not.toHaveBeenCalled();
  list.act('ON_REFRESH');
  list.answer({ status: 500 });
  expect(list.ids()).toEqual([1, 2]);
  act(() => mockOffer.mock.lastCall![1]());
  // Two pulls and the retry of the offer, each for the first page.
  expect(list.asked()).toEqual([0, 0, 0]);
});

test('a failure of a list is told on its own screen alone', () => {
  let isFocused = true;
  let leave = () => {};
  const list = start(
    { ids: [1] },
    {
      // Reads the variable at each call, so the test can take the focus away later.
      isFocused: () => isFocused,
      addListener: (_event: 'blur', listener: () => void) => {
        leave = listener;
        return () => {};
      },
    },
  );
  list.answer({ status: 500 });
  expect(mockOffer).toHaveBeenCalledTimes(1);
  expect(endAttempts).not.toHaveBeenCalled();
  isFocused = false;
  // Plays the blur event by calling the listener that the hook has registered.
  leave();
  expect(endAttempts).toHaveBeenCalledTimes(1);
  list.act('ON_REFRESH');
  list.answer({ status: 500 });
  // Still the one call from before: the second failure came while the screen was out of focus.
  expect(mockOffer).toHaveBeenCalledTimes(1);
});

test.each([
  ['has been deleted', 'OBJECT_NOT_FOUND'],
  ['has blocked the user', 'PERMISSION_DENIED'],
])('a list whose owner %s says so, and offers no retry that could not help', (_case, message) => {
  const gone = { status: 404, data: { error: { message } } };
  const list = start({ ids: [] });
  list.answer(gone);
  expect(list.pages().isGone).toBe(true);
  // Asking again clears the mark until the answer is there.
  list.act('ON_RETRY');
  expect(list.pages().isGone).toBe(false);
  list.rerender({ ids: [1] });
  list.answer();
  list.act('ON_REFRESH');
  list.answer(gone);
  // Rows that are already shown do not keep the list from being marked as gone.
  expect(list.pages().isGone).toBe(true);
  expect(mockOffer).not.toHaveBeenCalled();
});

test('another filter asks anew; when that fails, the rows of the former one are gone', () => {
  const list = start({ ids: [1, 2], total: 9, filter: 'a' });
  list.answer();
  list.act('ON_LOAD_MORE');
  const late = list.requests.at(-1);
  list.rerender({ ids: [1, 2], total: 9, filter: 'b' });
  // First and second page of filter `a`, then the first page of `b`, which does not wait for the
  // open one.
  expect(list.asked()).toEqual([0, 2, 0]);
  // The answer belongs to the former filter, so the list goes on loading and its rows stay
  // outdated.
  list.answer(undefined, late);
  expect(list.pages()).toMatchObject({ isLoading: true, isOutdated: true });
  expect(list.ids()).toEqual([1, 2]);

  list.answer(failure);
  expect(list.ids()).toEqual([]);
  list.act('ON_LOAD_MORE');
  // Without a first page for `b` there is nothing to go on behind.
  expect(list.asked()).toEqual([]);
  expect(mockOffer).not.toHaveBeenCalled();

  list.act('ON_RETRY');
  // The former rows stay away during the retry as well, although the store still holds them.
  expect(list.ids()).toEqual([]);
  list.rerender({ ids: [7], total: 1, filter: 'b' });
  list.answer();
  expect(list.asked()).toEqual([0]);
  expect(list.ids()).toEqual([7]);
});

test('what a guest has been shown is asked for anew for the user who signs in, and not when that one leaves', () => {
  const list = start({ ids: [1, 2] });
  // The guest's page is left unanswered when user 7 signs in, and the list asks again all the
  // same. Back at null it asks for nothing.
  const asked = [null, 7, null].map((userId) => {
    mockUserId = userId;
    list.rerender({ ids: [1, 2] });
    if (userId) list.answer();
    return list.asked();
  });
  expect(asked).toEqual([[0], [0], []]);
  // The log-out has emptied it.
  list.rerender({ ids: [] });
  expect(list.asked()).toEqual([]);
});

test('a list that the store holds by its key stays when its new first page fails', () => {
  const list = start({ ids: [1], filter: 'a' });
  list.answer();
  // The rows change together with the filter, so they already belong to `b`. In the test of the
  // failing filter above they stayed the same and were dropped.
  list.rerender({ ids: [8], filter: 'b' });
  list.answer(failure);
  expect(list.ids()).toEqual([8]);
});

test('nothing is asked while there is no need, and no answer counts after the user has left', () => {
  const list = start({ ids: [], isNeeded: false });
  expect([list.asked(), list.pages().isLoading]).toEqual([[], false]);
  list.rerender({ ids: [1] });
  expect(list.asked()).toEqual([0]);
  list.unmount();
  // The callback can still be called after the unmount, but it must lead to no offer.
  list.answer(failure);
  expect(mockOffer).not.toHaveBeenCalled();
});

test('a new first page leaves the rows to a reader further down, and paging goes on behind them', () => {
  const list = start({ ids: [1, 2, 3, 4], total: 6 });
  let isAtTop = false;
  act(() => list.pages().ON_PLACE({ ...noPlace, isAtTop: () => isAtTop }));
  // The store now holds just the new first page, while the reader keeps the four rows.
  list.rerender({ ids: [9, 1], total: 6 });
  list.answer();
  expect(list.ids()).toEqual([1, 2, 3, 4]);

  list.act('ON_LOAD_MORE');
  list.rerender({ ids: [9, 1, 2, 3], total: 6 });
  list.answer();
  // Paging follows the two rows of the store, so it asks at 2. That page brings 2 and 3, which the
  // reader has already, so 4 follows by itself.
  expect(list.asked()).toEqual([0, 2, 4]);
  list.rerender({ ids: [9, 1, 2, 3, 4, 5], total: 6 });
  list.answer();
  // Row 5 is added at the end; 9 waits, since a row put in above would move what is being read.
  expect(list.ids()).toEqual([1, 2, 3, 4, 5]);

  isAtTop = true;
  // At the top the held rows give way to those of the store, and 9 appears.
  act(() => list.pages().ON_TOP());
  expect(list.ids()).toEqual([9, 1, 2, 3, 4, 5]);
});

test('what is gone goes for a reader further down too, where all rows have been read anew elsewhere', () => {
  const list = start({ ids: [1, 2, 3, 4], total: 9 });
  list.answer();
  act(() => list.pages().ON_PLACE({ ...noPlace, isAtTop: () => false }));
  // Row 2 is missing between rows that are still there, so it counts as gone and not as a page
  // still to be read.
  list.rerender({ ids: [1, 3, 4], total: 8 });
  expect(list.ids()).toEqual([1, 3, 4]);
});

test('a list that is emptied until its first page comes stays where it is read', () => {
  const list = start({ ids: [1, 2, 3], total: 9 });
  list.answer();
  act(() => list.pages().ON_PLACE({ ...noPlace, isAtTop: () => false }));
  list.act('ON_REFRESH');
  // A refresh is under way, so the empty store is taken for a passing state and the rows stay.
  list.rerender({ ids: [], total: 0 });
  expect(list.ids()).toEqual([1, 2, 3]);
  list.rerender({ ids: [1, 2], total: 9 });
  list.answer();
  expect(list.ids()).toEqual([1, 2, 3]);
  // No request is open now, so the same emptiness is final.
  list.rerender({ ids: [], total: 0 });
  expect(list.ids()).toEqual([]);
});

test.each([undefined, 9])(
  'a list of two pages goes on when another screen has read the first one anew, with %s rows in all',
  (total) => {
    const list = start({ ids: [1, 2], total });
    list.answer();
    list.act('ON_LOAD_MORE');
    list.rerender({ ids: [1, 2, 3, 4], total });
    list.answer();
    // The store is cut back to its first page. The next request has to begin at 2, behind those
    // rows, and not at 4 where this list had got to.
    list.rerender({ ids: [1, 2], total });
    list.act('ON_LOAD_MORE');
    expect(list.asked()).toEqual([0, 2, 2]);
  },
);

test('what is gone from the end of a list goes at once, also where something else has asked for the list', () => {
  const list = start({ ids: [1, 2, 3] });
  list.answer();
  list.rerender({ ids: [1, 2] });
  expect(list.ids()).toEqual([1, 2]);
});

test('a list for which something was created is asked for anew, and stays where it is read', () => {
  const list = start({ ids: [1, 2, 3], total: 9, created: 0 });
  list.answer();
  act(() => list.pages().ON_PLACE({ ...noPlace, isAtTop: () => false }));
  // Kept for comparing at the end: a new first page for a created record must not look like a
  // change of filter.
  const { filter } = list.pages();
  list.rerender({ ids: [1, 2, 3], total: 9, created: 1 });
  expect(list.asked()).toEqual([0, 0]);
  list.rerender({ ids: [9, 1], total: 10, created: 1 });
  list.answer();
  expect(list.ids()).toEqual([1, 2, 3]);
  // With another filter the list goes to its top.
  expect(list.pages().filter).toBe(filter);
});

test('where nothing of the first pages can be shown, the next ones follow until there is something or the list ends', () => {
  const requests: PageRequest[] = [];
  const { result, rerender } = renderHook(
    ({ ids }: { ids: number[] }) =>
      usePages({
        // The first two are of records that are gone.
        rows: ids.map((id) => ({ id, isGone: id < 3 })),
        isShown: ({ id }) => id > 4,
        hasMore: ids.length < 8,
        ask: (page) => requests.push(page),
      }),
    { initialProps: { ids: [] as number[] } },
  );
  // Puts `count` rows in the store, ends the newest request, and returns all offsets so far with
  // the ids that can be seen.
  const answer = (count: number) => {
    rerender({ ids: Array.from({ length: count }, (_, index) => index + 1) });
    act(() => requests.at(-1)!.callback());
    return [requests.map(({ offset }) => offset), result.current.rows.map(({ id }) => id)];
  };
  expect(answer(2)).toEqual([[0, 2], []]);
  expect(result.current.isLoading).toBe(true);
  // Rows 3 and 4 exist but `isShown` rejects them, so the page at 4 is asked for too.
  expect(answer(4)).toEqual([[0, 2, 4], []]);
  // Rows 5 and 6 can be seen, so the list stops asking by itself.
  expect(answer(6)).toEqual([
    [0, 2, 4],
    [5, 6],
  ]);
  // The next offset is 6: hidden rows count as well, not just the two in view.
  act(() => result.current.ON_LOAD_MORE());
  expect(answer(8)).toEqual([
    [0, 2, 4, 6],
    [5, 6, 7, 8],
  ]);
});
