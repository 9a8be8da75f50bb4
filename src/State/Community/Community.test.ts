import { PostActions, PostSelectors } from '../Post';
import { serverPost } from '../Post/testPost';
import { ProfileActions } from '../Profile';
import { later, settle, startStore } from '../testStore';
import { CommunityActions as A, CommunitySelectors as S } from '.';

const idsOf = (entries: { id?: number }[]) => entries.map(({ id }) => id);
const refresh = { firstPage: true };

test('a feed opens with a small page, goes on without repeats, and puts its posts into the store', async () => {
  const pages = [[1, 2], [3, 2, 4], [5]];
  const getPostCommunity = jest.fn((_: object) => ({ data: pages.shift()!.map((id) => serverPost(id)) }));
  const store = startStore({ getPostCommunity });
  const ask = async (request: object) => {
    store.dispatch(A.getExperiencePostListRequest(request));
    await settle();
    return idsOf(S.getExperiencePostList(store.getState()));
  };
  expect(await ask(refresh)).toEqual([1, 2]);
  expect(await ask({ ignorePostIds: [1, 2] })).toEqual([1, 2, 3, 4]);
  expect(await ask(refresh)).toEqual([5]);
  expect(getPostCommunity.mock.calls.slice(0, 2)).toEqual([
    [{ filter: { ignorePostIds: [], limit: 2, postType: 'EXPERIENCE' } }],
    [{ filter: { ignorePostIds: [1, 2], limit: 5, postType: 'EXPERIENCE' } }],
  ]);
  expect(PostSelectors.selectPostById(4)(store.getState())?.content).toBe('Post 4');
});

test.each([
  ['asked before the refresh', ['next', 'refresh']],
  ['asked during the refresh', ['refresh', 'next']],
])('a further page %s never lands in the new list', async (_, order) => {
  const next = later<object>();
  const first = later<object>();
  const store = startStore({
    getPostCommunity: ({ filter }) => (filter.ignorePostIds.length > 0 ? next.promise : first.promise),
  });
  const old = [{ id: 1, indexAnimation: 0, createdAt: '' }];
  store.dispatch(A.getExperiencePostListSuccess({ firstPage: true, data: old }));
  for (const page of order)
    store.dispatch(A.getExperiencePostListRequest(page === 'next' ? { ignorePostIds: [1] } : refresh));
  first.resolve({ data: [serverPost(9)] });
  await settle();
  next.resolve({ data: [serverPost(2)] });
  await settle();
  expect(idsOf(S.getExperiencePostList(store.getState()))).toEqual([9]);
});

test('the posts of followed users tell how many are left; a failure keeps what is shown', async () => {
  const getPostFollowing = jest
    .fn()
    .mockResolvedValueOnce({ count: 5, data: [serverPost(9), serverPost(8), serverPost(7)] })
    .mockRejectedValueOnce(new Error('offline'));
  const store = startStore({ getPostFollowing });
  for (const request of [refresh, { createdAtLt: '2026-05-01T10:00:07Z' }]) {
    store.dispatch(A.getFollowingPostListRequest(request));
    await settle();
    expect(idsOf(S.getFollowingPostList(store.getState()))).toEqual([9, 8, 7]);
    expect(S.getFollowingPostTotalNext(store.getState())).toBe(2);
  }
  expect(getPostFollowing).toHaveBeenLastCalledWith({
    filter: { limit: 5, order: ['createdAt DESC'], where: { createdAtLt: '2026-05-01T10:00:07Z' } },
  });
  store.dispatch(ProfileActions.logout());
  expect(S.getFollowingPostList(store.getState())).toEqual([]);
});

test.each([
  ['REVIEW', 'ALL', 'reviewPostList'],
  ['SHARE_PLAN', 'COMMUNITY', 'sharePlanPostList'],
  ['EXPERIENCE', 'PROFILE', undefined],
  ['REVIEW', 'NONE', undefined],
  ['MY_MAP', 'ALL', undefined],
] as const)(
  'a new %s post shown on %s leads %s, and leaves it when deleted',
  (postType, showOnMode, feed) => {
    const store = startStore({});
    const lists = () => {
      const { experiencePostList, sharePlanPostList, reviewPostList } = store.getState().community;
      return Object.entries({ experiencePostList, sharePlanPostList, reviewPostList }).flatMap(
        ([name, list]) => list.map(({ id }) => [name, id]),
      );
    };
    store.dispatch(PostActions.createPostSuccess({ post: serverPost(3, { postType }), showOnMode }));
    expect(lists()).toEqual(feed ? [[feed, 3]] : []);
    store.dispatch(PostActions.deletePostSuccess({ postId: 3, postType }));
    expect(lists()).toEqual([]);
  },
);

test('a deleted post leaves what a search has found', async () => {
  const store = startStore({
    searchPostsCommunity: () => ({ count: 9, data: [serverPost(1), serverPost(2)] }),
  });
  store.dispatch(A.searchPostsRequest({ input: { q: 'hoi' } }));
  await settle();
  store.dispatch(PostActions.deletePostSuccess({ postId: 2, postType: 'EXPERIENCE' }));
  const state = store.getState();
  expect([idsOf(S.getPostsSearch(state)), S.getTotalPostsSearch(state)]).toEqual([[1], 8]);
});

test('only the newest search of a list counts, an empty text asks nobody', async () => {
  const answers: Record<string, ReturnType<typeof later<object>>> = { hoi: later(), 'hoi an': later() };
  const searchUsersCommunity = jest.fn(({ search }) => answers[search.q]!.promise);
  const user = (id: number) => ({
    id,
    name: 'Lan',
    label: null,
    totalFollower: 0,
    totalPost: 0,
    avatar: null,
  });
  const store = startStore({
    searchUsersCommunity: ({ input }) => searchUsersCommunity({ search: input }),
  });
  const search = (q: string, offset = 0) =>
    store.dispatch(A.searchUsersRequest({ input: { q, offset, limit: 10 } }));
  const found = () => idsOf(S.getUsersSearch(store.getState()));
  search('hoi');
  search('hoi an');
  answers['hoi an']!.resolve({ count: 2, data: [user(2)] });
  await settle();
  answers.hoi!.resolve({ count: 1, data: [user(1)] });
  await settle();
  expect([found(), S.getTotalUsersSearch(store.getState())]).toEqual([[2], 2]);
  search('hoi an', 1);
  expect(found()).toEqual([2]);
  search('');
  expect(found()).toEqual([]);
  await settle();
  expect([found(), S.getTotalUsersSearch(store.getState())]).toEqual([[], 0]);
  expect(searchUsersCommunity).toHaveBeenCalledTimes(3);
});
