/*
 * Drives the bookmark actions through a store with a faked service. The first test follows paging
 * and the separation of searches, the second the mark on a post and the saved list through refused
 * and accepted changes. The steps of each test build on the state left by the ones before.
 */
import { PostActions, PostSelectors } from '../Post';
import { ProfileActions } from '../Profile';
import { later, settle, startStore } from '../testStore';
import { BookmarkActions as A, BookmarkSelectors as S } from '.';

test('pages of saved places follow each other, and count a place that is gone; each search has a list of its own', async () => {
  const place = (id: number) => ({ id, name: `Place ${id}`, location: { latitude: 16, longitude: 108 } });
  // Stays open until the test resolves it, so that one search is still waiting when its list is
  // read.
  const slow = later<object>();
  const store = startStore({
    getBookmarks: ({ filter: { q, offset } }) => {
      if (q === 'hồ') return slow.promise;
      if (q) return { count: 1, data: [{ id: 9, spaId: 90, spa: place(90) }] };
      // Any offset above 0 brings the last of three entries.
      if (offset) return { count: 3, data: [{ id: 3, foodId: 30, food: place(30) }] };
      return {
        count: 3,
        data: [
          { id: 1, whereId: 10, where: place(10) },
          { id: 2, stayId: 20, stay: null },
        ],
      };
    },
  });
  const read = async (more: { offset?: number; keyword?: string }) => {
    const search = { bookmarkType: 'LOCATION_ALL', ...more } as const;
    store.dispatch(A.getLocationBookmarkRequest(search));
    await settle();
    return S.selectListLocation(search)(store.getState());
  };
  await read({});
  // Entry 2 has no place behind it, yet it stays in the list and counts in the offset of the next
  // page.
  expect(await read({ offset: 1 })).toMatchObject([
    { id: 1, locationType: 'WHERE', whereId: 10, latitude: 16 },
    { id: 2, isGone: true },
    { id: 3, locationType: 'FOOD', foodId: 30 },
  ]);
  // This search has no answer yet, and it must not show the places of the list without a keyword.
  expect(await read({ keyword: 'hồ' })).toEqual([]);
  slow.resolve({ count: 1, data: [{ id: 4, whereId: 40, where: place(40) }] });
  // The late answer for the other keyword arrives before this read and must not show up here.
  expect(await read({ keyword: 'spa' })).toMatchObject([{ id: 9, spaId: 90 }]);
});

test('a post is marked while it is saved; a refusal changes nothing and is told', async () => {
  let isRefused = false;
  const change = () => {
    if (isRefused) throw new Error('refused');
    return true;
  };
  const store = startStore({
    createBookmark: change,
    deleteBookmark: change,
    getBookmarks: () => ({
      count: 2,
      data: [
        { id: 76, post: null },
        { id: 77, post: { id: 5, content: 'Đà Lạt', bookmarked: false } },
      ],
    }),
  });
  const all = { bookmarkType: 'POST_ALL' } as const;
  const getSaved = () => S.selectListPost(all)(store.getState());
  const isMarked = () => PostSelectors.selectPostById(5)(store.getState())?.bookmarked;
  const callback = jest.fn();
  const save = { postId: 5, bookmarkType: 'POST', callback } as const;
  const drop = { id: 77, type: 'POST', callback } as const;
  const send = async (
    action: ReturnType<typeof A.createBookmarkRequest | typeof A.deleteBookmarkRequest>,
  ) => {
    store.dispatch(action);
    await settle();
    // Gives the mark, the length of the list and the error told to the callback, which is
    // undefined after a success.
    return [isMarked(), getSaved().length, callback.mock.lastCall[0]?.message];
  };
  // The post has to be in the post store first, as the mark is read from there.
  store.dispatch(PostActions.importDataPostJson({ data: { 5: { id: 5, bookmarked: false } as never } }));
  store.dispatch(A.getPostBookmarkRequest(all));
  await settle();

  isRefused = true;
  expect(await send(A.createBookmarkRequest(save))).toEqual([false, 2, 'refused']);
  isRefused = false;
  // Saving marks the post but adds nothing to the loaded list, which still has 2 entries.
  expect(await send(A.createBookmarkRequest(save))).toEqual([true, 2, undefined]);
  isRefused = true;
  expect(await send(A.deleteBookmarkRequest(drop))).toEqual([true, 2, 'refused']);
  isRefused = false;
  // Bookmark 77 leads to post 5, whose mark is cleared; the entry without a post remains.
  expect(await send(A.deleteBookmarkRequest(drop))).toEqual([false, 1, undefined]);

  // Loads the list again, so that it is the logout that empties it.
  store.dispatch(A.getPostBookmarkRequest(all));
  await settle();
  store.dispatch(ProfileActions.logout());
  expect(getSaved()).toEqual([]);
});
