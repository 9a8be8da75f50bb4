/*
 * Runs the state of posts in a whole store, with the answers of the server given by each test
 * under the name of the operation. A test starts the store with some posts, dispatches what a
 * screen would, lets the pending work settle and then looks at the posts, the flags and the
 * banners. `start` must come first in each test, because it renews the list of banners and the
 * upload mock that the tests share. Answers made with `later` stay open until the test resolves
 * them, which lets it act while a request is under way.
 */
import { uploadMedia } from '@/Services/media/upload';
import { setAppFlashHost, type BannerOptions } from '@/Utils/flashMessage';
import { setStoreHandle } from '@/Utils/storeHandle';

import { BlockActions } from '../Block';
import { BookmarkActions } from '../Bookmark';
import { CommentStoreActions } from '../CommentStore';
import { CommunityActions } from '../Community';
import { ProfileActions } from '../Profile';
import { ReactionSocialActions } from '../ReactionSocial';
import { reducers } from '../reducers';
import { later, settle, startStore } from '../testStore';
import { CheckOnlyCreateOnePostAtOneTime, PostActions as A, PostSelectors as S, type PostRecord } from '.';
import { formatPostList } from './postLists';
import { serverPost } from './testPost';

// Jest lifts this call above the imports, so the store's code gets the mock as well and no file
// leaves the test.
jest.mock('@/Services/media/upload', () => ({ uploadMedia: jest.fn() }));
const upload = uploadMedia as unknown as jest.Mock;

let banners: BannerOptions[];
/**
 * Posts go in through the formatter for lists, so they have the shape that the app holds. The
 * store handle is set for code that is called without a store, such as
 * `CheckOnlyCreateOnePostAtOneTime`.
 */
const start = (answers: Parameters<typeof startStore>[0] = {}, ...posts: ReturnType<typeof serverPost>[]) => {
  banners = [];
  setAppFlashHost((banner) => banners.push(banner));
  // Drops the calls and the behaviour that an earlier test gave to the upload.
  upload.mockReset();
  const store = startStore(answers);
  setStoreHandle(store);
  store.dispatch(A.importDataPostJson({ data: formatPostList(posts).postJson }));
  // Reads the state at each call, so the same `post` shows what a later action has changed.
  const post = (id: number): PostRecord | null => S.selectPostById(id)(store.getState());
  return { store, post };
};
const titles = () => banners.map(({ type, message }) => [type, message]);

describe('a new post', () => {
  const picture = { uri: 'file:///a.jpg', resourceType: 'VIDEO' };
  const request = { postType: 'EXPERIENCE', showOnMode: 'ALL', content: ' Hello ' } as const;
  // Settling is not the same as finishing: when a test holds back an answer, the request is still
  // open when this returns, and the callback has not been called.
  const create = async (store: ReturnType<typeof start>['store'], more: object = {}) => {
    const callback = jest.fn();
    store.dispatch(A.createPostRequest({ ...request, ...more, callback }));
    await settle();
    return callback;
  };
  // Both must be back: a progress left above 0 would show a bar for a post that has ended.
  const isIdle = ({ getState }: ReturnType<typeof start>['store']) =>
    !S.creatingPostLoading(getState()) && S.getProgressPostUser(getState()) === 0;

  test('sends its files, then itself, and leads its feed', async () => {
    const createPost = jest.fn(() => serverPost(9));
    const { store, post } = start({ createPost });
    const progress: number[] = [];
    // Looks at the progress before and after the upload reports one half: it stands at 0.2 when
    // the files start and at 0.5 after the report.
    upload.mockImplementation(async ({ onProgress }) => {
      progress.push(S.getProgressPostUser(store.getState()));
      onProgress(0.5);
      progress.push(S.getProgressPostUser(store.getState()));
      return { json: () => [{ id: 31 }, { id: 32 }] };
    });
    const callback = await create(store, { medias: [picture, picture], myCoordinates: { latitude: 16 } });
    expect(progress).toEqual([0.2, 0.5]);
    const { input } = (createPost.mock.calls as unknown as [{ input: object }][])[0]![0];
    // The spaces around ' Hello ' are gone, and the ids from the upload's answer are sent in their
    // order. The coordinates given with the request must not reach the server.
    expect(input).toMatchObject({ content: 'Hello', mediaContentIds: [31, 32] });
    expect(input).not.toHaveProperty('myCoordinates');
    expect(post(9)?.content).toBe('Post 9');
    expect(store.getState().community.experiencePostList[0]?.id).toBe(9);
    expect(isIdle(store)).toBe(true);
    // Called exactly once, with no error and no result.
    expect(callback.mock.calls).toEqual([[undefined, undefined]]);
    expect(titles()).toEqual([['success', expect.any(String)]]);
  });

  // The number is how often the post itself is sent: files that are refused stop the request
  // before it, so 0, while a refused post has been sent once.
  test.each([
    ['a refused upload', async () => ({ json: () => ({ message: 'FILE_TOO_LARGE' }) }), 0],
    ['a refused post', async () => ({ json: () => [{ id: 31 }] }), 1],
  ])('%s ends the request and offers a retry', async (_, sendFiles, requests) => {
    const createPost = jest.fn(() => Promise.reject(new Error('refused')));
    const { store } = start({ createPost });
    upload.mockImplementation(sendFiles);
    const onRetry = jest.fn();
    const callback = await create(store, { medias: [picture], onRetry });
    expect(createPost).toHaveBeenCalledTimes(requests);
    expect(callback).toHaveBeenCalledWith(expect.any(Error), undefined);
    expect(isIdle(store)).toBe(true);
    expect(banners.at(-1)).toMatchObject({ type: 'default', duration: 20_000 });
    // Pressing the banner's button must run the `onRetry` that came with the request.
    banners.at(-1)!.onRetry!();
    expect(onRetry).toHaveBeenCalledTimes(1);
  });

  test('an error after the server has the post is no failure of the post', async () => {
    const { store } = start({ createPost: () => serverPost(9) });
    // Takes the place of the host from `start` and throws once it has noted the banner. The post
    // exists by then, so the error must not reach the callback or bring up a second banner that
    // offers a retry, which would write the post twice.
    setAppFlashHost((banner) => {
      banners.push(banner);
      throw new Error('The banner is broken');
    });
    const callback = await create(store);
    expect(callback.mock.calls).toEqual([[undefined, undefined]]);
    expect(titles()).toEqual([['success', expect.any(String)]]);
    expect(isIdle(store)).toBe(true);
  });

  test('goes alone: another one, its button and a retry are refused meanwhile, a share is not', async () => {
    const answer = later<object>();
    const createPost = jest.fn(() => answer.promise);
    const { store } = start({ createPost, sharePlanToPost: () => serverPost(8) }, serverPost(1));
    // Stays open, as its answer comes only further down; all that follows happens while this post
    // is being sent.
    await create(store);
    const second = await create(store);
    expect(second).toHaveBeenCalledWith(expect.any(Error), undefined);
    const open = jest.fn();
    CheckOnlyCreateOnePostAtOneTime(open)();
    expect(open).not.toHaveBeenCalled();
    // One banner only: the refused button tells the user, the refused second request tells only
    // its callback.
    expect(titles()).toEqual([['info', expect.any(String)]]);

    const progress = S.getProgressPostUser(store.getState());
    store.dispatch(A.createSharePlanPostRequest({ planId: 3 }));
    // A share runs beside the new post, so it must neither move the progress of that post nor,
    // once done, clear its flag.
    expect(S.getProgressPostUser(store.getState())).toBe(progress);
    await settle();
    expect(S.creatingPostLoading(store.getState())).toBe(true);

    answer.resolve(serverPost(9));
    await settle();
    // The second request was dropped, not put in a queue: nothing more is sent when the first one
    // ends.
    expect(createPost).toHaveBeenCalledTimes(1);
    expect(isIdle(store)).toBe(true);
    CheckOnlyCreateOnePostAtOneTime(open)();
    expect(open).toHaveBeenCalledTimes(1);
  });

  test('that ends after its writer has signed out leaves nothing to the next user', async () => {
    const answers = [later<object>(), later<object>()];
    const { store, post } = start({ createPost: () => answers.shift()!.promise });
    // Taken out before the loop, because `createPost` empties the array as it hands out the
    // promises.
    const [sent, failed] = answers;
    // One round ends with a post and one with an error, each after the log-out. Neither may leave
    // a post, a flag or a banner behind, and so the next round signs in again.
    for (const end of [() => sent!.resolve(serverPost(9)), () => failed!.reject(new Error('offline'))]) {
      store.dispatch(
        ProfileActions.login({ token: 'T', refreshToken: 'R', currentUser: { id: 1 }, isSetPassword: true }),
      );
      await create(store);
      store.dispatch(ProfileActions.logout());
      end();
      await settle();
      expect(isIdle(store)).toBe(true);
    }
    expect(post(9)).toBeNull();
    expect(titles()).toEqual([]);
  });

  test('whose files are still on their way when its writer signs out is not written by the next user', async () => {
    const createPost = jest.fn();
    const { store } = start({ createPost });
    const files = later<object>();
    upload.mockReturnValue(files.promise);
    await create(store, { medias: [picture] });
    store.dispatch(ProfileActions.logout());
    // Progress that is reported after the log-out must not count any more; otherwise `isIdle`
    // would find 0.5 at the end.
    upload.mock.calls[0]![0].onProgress(0.5);
    files.resolve({ json: () => [{ id: 31 }] });
    await settle();
    // The files arrive, but the step after them would write the post under whoever is signed in by
    // then.
    expect(createPost).not.toHaveBeenCalled();
    expect(isIdle(store)).toBe(true);
  });
});

describe('reactions', () => {
  // Without a type the request takes the reaction back.
  const react = (emoticonType?: 'LIKE' | 'LOVE' | 'WOW') =>
    ReactionSocialActions.reactionSocialRequest({ postId: 1, emoticonType });
  // The total, the counts by type and the user's own reaction in one array, so a test can see that
  // the three agree.
  const shown = (post: PostRecord | null) => [
    post?.social.totalLike,
    post?.social.reactions.map(({ emoticonType, count }) => `${emoticonType} ${count}`).join(),
    post?.likes[0]?.emoticonType,
  ];
  // The type with a count of 0 is there to show that it is not listed, and that it counts up from
  // 0 when chosen.
  const counts = [
    { emoticonType: 'LIKE', count: 2 },
    { emoticonType: 'LOVE', count: 0 },
  ];

  test('are counted at once, changed, and taken back', async () => {
    const { store, post } = start(
      { reactionSocial: () => true },
      serverPost(1, { totalLike: 2, statisticReaction: counts }),
    );
    store.dispatch(react('LOVE'));
    // Checked before anything settles, so the count comes from the request and not from the
    // answer. The total goes from 2 to 3 with the first reaction, stays at 3 when LOVE becomes
    // LIKE, and is 2 again once it is taken back.
    expect(shown(post(1))).toEqual([3, 'LIKE 2,LOVE 1', 'LOVE']);
    store.dispatch(react('LIKE'));
    expect(shown(post(1))).toEqual([3, 'LIKE 3', 'LIKE']);
    store.dispatch(react());
    expect(shown(post(1))).toEqual([2, 'LIKE 2', undefined]);
    await settle();
    expect(shown(post(1))).toEqual([2, 'LIKE 2', undefined]);
  });

  test('go back to what the server holds when it refuses', async () => {
    const { store, post } = start(
      { reactionSocial: () => Promise.reject(new Error('refused')) },
      serverPost(1, { totalLike: 2, statisticReaction: counts, likes: [{ emoticonType: 'LIKE' }] }),
    );
    store.dispatch(react('LOVE'));
    // The user's LIKE is already among the two, so the change moves one from LIKE to LOVE and the
    // total stays 2. The refusal then restores all three values.
    expect(shown(post(1))).toEqual([2, 'LIKE 1,LOVE 1', 'LOVE']);
    await settle();
    expect(shown(post(1))).toEqual([2, 'LIKE 2', 'LIKE']);
  });
});

test('comments and bookmarks change their post and no other', async () => {
  const answers = { createBookmark: () => true };
  const { store, post } = start(answers, serverPost(1, { totalComment: 4 }), serverPost(2));
  const place = { postId: 1, id: 5, tempId: 6, commentId: 5 };
  // Post 99 is not in the store; actions that name it must neither fail nor create it.
  for (const postId of [1, 99]) {
    store.dispatch(CommentStoreActions.createCommentSuccess({ ...place, postId }));
    store.dispatch(CommentStoreActions.createChildCommentSuccess({ ...place, postId }));
    store.dispatch(CommentStoreActions.deleteCommentSuccess({ ...place, postId }));
    store.dispatch(BookmarkActions.createBookmarkRequest({ postId, bookmarkType: 'POST' }));
  }
  await settle();
  // 4 comments, plus one comment and one reply, less one deleted, make 5.
  expect(post(1)).toMatchObject({ social: { totalComment: 5 }, bookmarked: true });
  expect(post(2)).toMatchObject({ social: { totalComment: 0 } });
  expect(post(99)).toBeNull();
  store.dispatch(BookmarkActions.deleteBookmarkSuccess({ id: 3, type: 'POST', postId: 1 }));
  expect(post(1)?.bookmarked).toBe(false);
});

test('a change that failed is offered again as it was, until a newer one of that post has gone out', async () => {
  // Only the first call fails; later ones succeed unless a test step queues another refusal, as is
  // done before 'Second'.
  const updatePost = jest.fn().mockRejectedValueOnce(new Error('refused')).mockResolvedValue({ id: 1 });
  const { store } = start({ updatePost, getPost: () => serverPost(1) }, serverPost(1));
  const change = async (content: string) => {
    store.dispatch(A.updatePostRequest({ id: 1, input: { content } }));
    await settle();
  };
  const contents = () => updatePost.mock.calls.map(([{ input }]) => input.content);
  await change('First');
  const retry = banners.at(-1)!.onRetry!;
  retry();
  await settle();
  // The retry sends the same input once more.
  expect(contents()).toEqual(['First', 'First']);

  updatePost.mockRejectedValueOnce(new Error('refused'));
  await change('Second');
  const { onRetry } = banners.at(-1)!;
  await change('Third');
  // The banner of 'Second' is still at hand, but 'Third' has gone out since. Sending the older
  // text now would put it over the newer one, so the press sends nothing.
  onRetry!();
  await settle();
  expect(contents().slice(2)).toEqual(['Second', 'Third']);
});

test('a slow change of a post comes before the next one, and never over it', async () => {
  const slow = later<object>();
  const updatePost = jest.fn().mockReturnValueOnce(slow.promise).mockResolvedValue({ id: 1 });
  const { store } = start({ updatePost, getPost: () => serverPost(1) }, serverPost(1));
  for (const content of ['First', 'Second'])
    store.dispatch(A.updatePostRequest({ id: 1, input: { content } }));
  await settle();
  // The second change waits for the answer to the first. Were both under way, the slow one could
  // arrive last and leave 'First' on the server.
  expect(updatePost).toHaveBeenCalledTimes(1);
  slow.resolve({ id: 1 });
  await settle();
  expect(updatePost.mock.lastCall![0].input.content).toBe('Second');
});

test('a change of a post that is gone is not offered again', async () => {
  const updatePost = () => Promise.reject(new Error('OBJECT_NOT_FOUND'));
  const { store, post } = start({ updatePost, getPost: () => null }, serverPost(1));
  store.dispatch(A.updatePostRequest({ id: 1, input: { content: 'New' } }));
  await settle();
  // One banner without a retry, and the post has left the store, since asking for it again gave
  // nothing.
  expect([banners.length, banners[0]?.onRetry, post(1)]).toEqual([1, undefined, null]);
});

test('a share counts for the post that it shares, until it is deleted', async () => {
  // Read by `getPost` at each call, so a changed number shows in the store only if the post is
  // asked for again.
  let totalShare = 1;
  const answers = {
    sharePost: () => serverPost(9, { postType: 'SHARED', sourcePost: serverPost(1) }),
    getPost: () => serverPost(1, { totalShare }),
    deletePost: () => true,
  };
  const { store, post } = start(answers, serverPost(1));
  store.dispatch(A.createSharePostRequest({ input: { postId: 1 } }));
  await settle();
  expect([post(1)?.social.totalShare, post(9)?.postType]).toEqual([1, 'SHARED']);
  expect(titles()).toEqual([['success', expect.any(String)]]);

  totalShare = 0;
  // Neither this request nor its answer names post 1; the link to it is in the stored post 9.
  store.dispatch(A.deletePostRequest({ postId: 9, postType: 'SHARED' }));
  await settle();
  expect(post(1)?.social.totalShare).toBe(0);
});

test('a share follows what becomes of the post that it shares', () => {
  const source = serverPost(1);
  const { store, post } = start({}, source, serverPost(2, { postType: 'SHARED', sourcePost: source }));
  store.dispatch(A.importItemPostJson({ data: serverPost(1, { rawContent: 'Changed' }) }));
  // As lists send it that don't tell what a post shares.
  store.dispatch(A.importItemPostJson({ data: serverPost(2, { postType: 'SHARED' }) }));
  // The share keeps its own text, takes the new text of its source, and does not lose the source
  // to the second import, which came without one.
  expect(post(2)).toMatchObject({ content: 'Post 2', sourcePost: { id: 1, content: 'Changed' } });
  store.dispatch(A.deletePostSuccess({ postId: 1, postType: 'EXPERIENCE' }));
  // A deleted source leaves the share itself in place, with nothing under it.
  expect([post(1), post(2)?.sourcePost]).toEqual([null, undefined]);
});

// Only the public post may stay for whoever comes next. The bookmark and the reaction belong to
// the user who leaves, so they go from the post and also from the copy of the post that it shares.
test('log-out leaves the public posts without the marks of the user', () => {
  const mine = { bookmarked: true, likes: [{ emoticonType: 'LOVE' }] };
  const { store, post } = start(
    {},
    serverPost(1, { ...mine, sourcePost: serverPost(5, mine) }),
    serverPost(2, { accessType: 'PRIVATE' }),
    serverPost(3, { accessType: 'FOLLOW' }),
  );
  store.dispatch(ProfileActions.logout());
  const clean = { bookmarked: false, likes: [] };
  expect(post(1)).toMatchObject({ ...clean, content: 'Post 1', sourcePost: clean });
  expect([post(2), post(3)]).toEqual([null, null]);
});

test('a post that is gone leaves the store, one that cannot be asked for stays; no flag does', async () => {
  // The first answer is an error, which says nothing about the post, so it stays. The second is
  // null, which means that it is gone.
  const getPost = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(null);
  const { store, post } = start({ getPost }, serverPost(1));
  for (const isThere of [true, false]) {
    store.dispatch(A.getPostById(1));
    expect(S.selectLoadingPost(store.getState())).toBe(true);
    await settle();
    expect(S.selectLoadingPost(store.getState())).toBe(false);
    expect(!!post(1)).toBe(isThere);
  }
});

test('an update sends the media that stay before the new ones, and none when they were not touched', async () => {
  const updatePost = jest.fn((_: { input: { mediaContentIds?: number[] } }) => true);
  const { store } = start({ updatePost, getPost: () => serverPost(1) }, serverPost(1));
  upload.mockResolvedValue({ json: () => [{ id: 50 }] });
  // Entries with an id are already on the server, the one without must be uploaded. It stands
  // between the others here and still comes last: 7, 8, then 50, with the text ids sent as
  // numbers.
  const medias = [{ id: '7', uri: '' }, { uri: 'file:///new.jpg' }, { id: '8', uri: '' }];
  for (const given of [medias, [], undefined])
    store.dispatch(A.updatePostRequest({ id: 1, input: { accessType: 'PRIVATE' }, medias: given }));
  await settle();
  const sent = updatePost.mock.calls.map(([{ input }]) => input.mediaContentIds);
  expect(sent).toHaveLength(3);
  // An empty list removes all media, while a missing one leaves the field undefined. The order of
  // the three requests is left open, hence the check of the length beside it.
  expect(sent).toEqual(expect.arrayContaining([[7, 8, 50], [], undefined]));
  expect(S.selectUpdatingPost(store.getState())).toBe(false);
});

test('a deleted review tells its place to the lists of reviews, a refused one stays', async () => {
  const deletePost = jest.fn().mockRejectedValueOnce(new Error('refused')).mockResolvedValue(true);
  const { store, post } = start({ deletePost }, serverPost(1, { postType: 'REVIEW', foodId: 4 }));
  const deleted: unknown[] = [];
  // Wraps the reducer to note the payload of the success action, which the state of the posts does
  // not show.
  store.replaceReducer((state, action) => {
    if (A.deletePostSuccess.match(action)) deleted.push(action.payload);
    return reducers(state, action);
  });
  const remove = async () => {
    store.dispatch(A.deletePostRequest({ postId: 1, postType: 'REVIEW' }));
    await settle();
  };
  await remove();
  expect(post(1)).not.toBeNull();
  expect(titles()).toEqual([['danger', expect.any(String)]]);
  await remove();
  expect(post(1)).toBeNull();
  // The request gave only the id and the type; the place comes from the post as it was held before
  // it was removed.
  expect(deleted).toMatchObject([{ postId: 1, location: { locationType: 'FOOD', foodId: 4 } }]);
});

test('who is blocked leaves the feeds with all their posts, until the block is ended', () => {
  // Posts 1 and 3 are by user 2, post 2 is by user 3.
  const written = [2, 3, 2].map((id, index) => serverPost(index + 1, { creator: { id } }));
  const { store, post } = start({}, ...written);
  const data = written.map(({ id }) => ({ id, indexAnimation: 0, createdAt: '' }));
  store.dispatch(CommunityActions.getFollowingPostListSuccess({ firstPage: true, data }));
  // With `useUnblockAPI` the action stands for the end of a block, so the post of user 3 stays.
  // The next one gives the user's id as text, which must still match the number 2.
  store.dispatch(BlockActions.blockUserSuccess({ targetUserId: 3, useUnblockAPI: true }));
  store.dispatch(BlockActions.blockUserSuccess({ targetUserId: '2' }));
  expect([1, 2, 3].map((id) => !!post(id))).toEqual([false, true, false]);
  expect(store.getState().community.followingPostList.map(({ id }) => id)).toEqual([2]);
});

test('a new name and picture show on the own posts, also where others share them, and beside tags', () => {
  const mine = { creator: { id: 1, name: 'Linh', avatar: { urlTiny: 'old' } } };
  const tagPost = [{ user: { id: 1, name: 'Linh' } }, { user: { id: 3, name: 'Bình' } }];
  const shared = { creator: { id: 2, name: 'An' }, tagPost, sourcePost: serverPost(1, mine) };
  const { store, post } = start({}, serverPost(1, mine), serverPost(2, shared));
  // The login makes user 1 the current one, by whose id the own posts and tags are found.
  store.dispatch(
    ProfileActions.login({ token: 'T', refreshToken: 'R', currentUser: { id: 1 }, isSetPassword: true }),
  );
  store.dispatch(ProfileActions.updateProfileSuccess({ data: { name: 'Thùy Linh' } }));
  // A change of the name alone keeps the old picture, and the later change of the picture keeps
  // the new name.
  expect(post(1)?.creator).toMatchObject({ name: 'Thùy Linh', avatar: 'old' });
  store.dispatch(ProfileActions.updateProfileSuccess({ data: { avatar: { urlOptimize: 'new' } } }));
  expect(post(2)?.creator.name).toBe('An');
  expect(post(2)?.sourcePost?.creator).toMatchObject({ name: 'Thùy Linh', avatar: 'new' });
  expect(post(2)?.tagPost.user).toMatchObject([{ name: 'Thùy Linh', avatar: 'new' }, { name: 'Bình' }]);
});

test('the tagged users of another post never join those of the open one', async () => {
  const first = later<object>();
  const user = (id: number) => ({ id, name: 'Lan', followings: [] });
  const { store } = start({
    // The answer for post 1 is held back until the users of post 2 have arrived.
    getTaggedUserByPostId: ({ postId }) => (postId === 1 ? first.promise : { count: 1, data: [user(2)] }),
  });
  const input = { limit: 15, offset: 0 };
  store.dispatch(A.getTaggedUserPostRequest({ postId: 1, input }));
  store.dispatch(A.getTaggedUserPostRequest({ postId: 2, input }));
  await settle();
  first.resolve({ count: 1, data: [user(1)] });
  await settle();
  // The late answer belongs to a post that is no longer the open one, so it is neither added nor
  // put in place of the list.
  expect(S.selectListTaggedUser(store.getState()).map(({ id }) => id)).toEqual([2]);
});

test('the kinds of media in a list stay the same object while other things change in the posts', () => {
  const { store } = start({}, serverPost(1, { mediaContents: [{ id: 1, resourceType: 'VIDEO' }] }));
  const entries = [{ id: 1 }, { id: 2 }];
  // Builds the selector anew at each call, with the same `entries` array, so the result has to
  // stay the same object across selectors too.
  const read = () => S.selectListPostWithResourceTypeMediaFirst(entries)(store.getState());
  const before = read();
  expect(before).toEqual([
    { id: 1, resourceType: 'VIDEO', mediaCount: 1 },
    { id: undefined, resourceType: 'IMAGE', mediaCount: 0 },
  ]);
  store.dispatch(ReactionSocialActions.reactionSocialRequest({ postId: 1, emoticonType: 'LIKE' }));
  // Identity and not just equality: the reaction changes post 1 but not its media, and a new array
  // would make the list render again.
  expect(read()).toBe(before);
});
