/*
 * Exercises useFeedPages against a mocked getPostList. Each request stays open until the test
 * calls its callback, with or without an error, so the order of actions and answers decides what
 * is checked. The running number of calls shows which actions sent a request and which were held
 * back.
 */
import { act, renderHook } from '@testing-library/react-native';

import { showErrorCreatePost } from '@/Utils/flashMessage';

import { useFeedPages } from './useFeedPages';

jest.mock('@/Utils/flashMessage', () => ({ showErrorCreatePost: jest.fn() }));

const entries = (...ids: number[]) => ids.map((id) => ({ id, indexAnimation: 0, createdAt: '' }));

/**
 * Mounting the hook already sends the first request, so the count stands at 1 before a test does
 * anything.
 */
const start = () => {
  const getPostList = jest.fn();
  const useFeed = ({ ids, viewerId }: { ids: number[]; viewerId?: number }) =>
    useFeedPages({
      postList: entries(...ids),
      loadingPost: false,
      viewerId,
      getPostList,
      // A further page is asked for by naming the posts at hand, not by an offset.
      getNextRequest: () => ({ ignorePostIds: ids }),
    });
  const { result, rerender } = renderHook(useFeed, { initialProps: { ids: [] as number[] } });
  return {
    getPostList,
    rerender,
    state: () => result.current.state,
    act: (name: keyof ReturnType<typeof useFeed>['handlers']) => act(() => result.current.handlers[name]()),
    // Answers the latest request, so there must have been one.
    answer: (error?: Error) => act(() => getPostList.mock.lastCall[0].callback(error)),
  };
};

test('further pages wait for the first, and end with the feed until it is pulled', () => {
  const feed = start();
  feed.rerender({ ids: [1, 2] });
  // The request sent on mounting is still open, so this one is held back and the count stays at 1.
  feed.act('ON_LOAD_MORE');
  expect(feed.getPostList).toHaveBeenCalledTimes(1);
  feed.answer();

  feed.act('ON_LOAD_MORE');
  expect(feed.getPostList).toHaveBeenLastCalledWith(expect.objectContaining({ ignorePostIds: [1, 2] }));
  // No new ids arrived with this answer, and from here on the feed counts as ended: the next
  // ON_LOAD_MORE sends nothing.
  feed.answer();
  feed.act('ON_LOAD_MORE');
  expect(feed.getPostList).toHaveBeenCalledTimes(2);

  feed.act('ON_PULL');
  // The first pull is still unanswered, so the second adds no request: 3 calls, not 4.
  feed.act('ON_PULL');
  expect(feed.getPostList).toHaveBeenCalledTimes(3);
  expect(feed.state()).toMatchObject({ isPulled: true });
  feed.answer();
  expect(feed.state()).toEqual({ isRefreshing: false, isPulled: false, hasFailed: false });
  // The ids are the same as before, yet the pull has opened the feed again and a fourth request
  // goes out.
  feed.act('ON_LOAD_MORE');
  expect(feed.getPostList).toHaveBeenCalledTimes(4);
});

test('a failure shows in the list, above posts in a banner; each can be tried again', () => {
  const feed = start();
  feed.answer(new Error('offline'));
  expect(feed.state()).toMatchObject({ isRefreshing: false, hasFailed: true });
  feed.act('ON_REFRESH_LIST');
  expect(feed.state()).toMatchObject({ isRefreshing: true, hasFailed: false });
  feed.rerender({ ids: [1, 2] });
  feed.answer();

  feed.act('ON_LOAD_MORE');
  feed.answer(new Error('offline'));
  expect(feed.state().hasFailed).toBe(true);
  // A failed page is not the end of the feed. Mounting, the refresh, the failed page and this
  // repeat make 4 calls.
  feed.act('ON_LOAD_MORE');
  expect(feed.getPostList).toHaveBeenCalledTimes(4);
  feed.answer();

  // With posts on display a failed pull leaves hasFailed false and goes to the banner. The pull is
  // call 5, and the banner's onRetry makes call 6.
  feed.act('ON_PULL');
  feed.answer(new Error('offline'));
  expect(feed.state()).toEqual({ isRefreshing: false, isPulled: false, hasFailed: false });
  act(() => jest.mocked(showErrorCreatePost).mock.lastCall![0].onRetry!());
  expect(feed.getPostList).toHaveBeenCalledTimes(6);
});

test('another user gets the feed anew', () => {
  const feed = start();
  feed.answer();
  // The viewer changes from undefined to 7 after the first answer, so no open request is in the
  // way of the second.
  feed.rerender({ ids: [1], viewerId: 7 });
  expect(feed.getPostList).toHaveBeenCalledTimes(2);
});
