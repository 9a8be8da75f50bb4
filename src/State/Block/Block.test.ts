/*
 * Runs the block actions against a store with a faked service, then against a small world with
 * several users. The first tests check the blocked list, its total and the two maps that tell who
 * is blocked; the last one checks that comments vanish from other slices. Each dispatch is
 * followed by a wait, because the answers arrive later.
 */
import { CommentStoreActions, CommentStoreSelectors } from '../CommentStore';
import { GoodsActions, GoodsSelectors } from '../Goods';
import { PostActions, PostSelectors } from '../Post';
import { ProfileActions } from '../Profile';
import { settle, startStore } from '../testStore';
import { inWorld } from '../testWorld';
import { until } from '../until';
import { BlockActions as A, BlockSelectors as S } from '.';

const refuse = () => {
  throw new Error('refused');
};

test('blocked users page, a refresh starts anew, an ended block leaves the list', async () => {
  const all = ['5', '4', '3'].map((id) => ({ id, name: `User ${id}` }));
  const store = startStore({
    // Pages hold two entries, so three users need a second read at offset 2, while `count` stays
    // the number of all matches.
    findUserBlockByUserId: ({ filter: { offset, q } }) => {
      const found = all.filter(({ name }) => name.includes(q));
      return { count: found.length, data: found.slice(offset, offset + 2) };
    },
    // Ending the block works for user 4 and is refused for anyone else, which gives the test one
    // success and one failure.
    unblockUser: ({ id }) => id === 4 || refuse(),
  });
  const read = async (q: string, isRefresh: boolean) => {
    store.dispatch(A.getBlockedUsersRequest({ q, isRefresh }));
    await settle();
    return S.selectBlockedUsers(store.getState()).map(({ id }) => id);
  };
  expect(await read('', true)).toEqual(['5', '4']);
  // Without a refresh the offset is the length of the list, here 2, and the new page is added
  // behind the old one.
  expect(await read('', false)).toEqual(['5', '4', '3']);
  // Only `User 3` contains the text, and the refresh drops the entries of the earlier search.
  expect(await read('3', true)).toEqual(['3']);
  expect(await read('', true)).toEqual(['5', '4']);

  // The target is the number 4 while the list holds the string `4`, so this also covers the
  // comparison across both types.
  store.dispatch(A.blockUserRequest({ targetUserId: 4, useUnblockAPI: true }));
  store.dispatch(A.blockUserRequest({ targetUserId: 5, useUnblockAPI: true }));
  await settle();
  const state = store.getState();
  expect(S.selectBlockedUsers(state).map(({ id }) => id)).toEqual(['5']);
  // The service counted 3 and one entry was removed, which leaves 2; the refused change for user 5
  // takes nothing off.
  expect(S.selectBlockedUserTotal(state)).toBe(2);
  expect([4, 5].map((id) => S.selectLoadingBlockUser(id)(state))).toEqual([false, false]);
});

test('a profile that its owner hides is not called blocked by the user', async () => {
  const getProfile = () => {
    throw new Error('PERMISSION_DENIED');
  };
  const store = startStore({ blockUser: () => true, getProfile });
  store.dispatch(A.blockUserRequest({ targetUserId: 7 }));
  await settle();
  for (const id of [7, 8]) store.dispatch(ProfileActions.getProfileRequest({ id }));
  await settle();
  // Both profiles are refused, but only 7 was blocked by the user's own request, and the refusal
  // must not erase that.
  expect([7, 8].map((id) => S.selectIsBlockedByMe(id)(store.getState()))).toEqual([true, false]);
});

test('a block is known until the profile can be read again, or the user leaves', async () => {
  const store = startStore({ blockUser: ({ id }) => id === 7 || refuse(), getProfile: ({ id }) => ({ id }) });
  const isBlocked = () => [7, 8].map((id) => S.selectIsBlockedUser(id)(store.getState()));
  const blockBoth = async () => {
    for (const targetUserId of [7, 8]) store.dispatch(A.blockUserRequest({ targetUserId }));
    await settle();
  };
  await blockBoth();
  // A refused block leaves no entry at all, so user 8 is unknown rather than false.
  expect(isBlocked()).toEqual([true, undefined]);
  store.dispatch(ProfileActions.getProfileRequest({ id: 7 }));
  await settle();
  // Reading the profile of 7 succeeded, which proves that the block no longer holds.
  expect(isBlocked()).toEqual([false, undefined]);
  // Sets the entry of 7 again, so that the logout has something to clear.
  await blockBoth();
  store.dispatch(ProfileActions.logout());
  expect(isBlocked()).toEqual([undefined, undefined]);
});

test(
  'what somebody blocked has written leaves the posts and goods that are open',
  inWorld(async ({ world }, open) => {
    const phone = await open(1);
    // The post belongs to user 2, so neither the reader nor the blocked user owns it.
    const { id: postId } = world.posts.find((post) => post.creatorId === 2 && post.accessType === 'PUBLIC')!;
    const write = (userId: number, where: object) =>
      world.comments.add({
        userId,
        createdAt: new Date().toISOString(),
        rawContent: 'Đẹp quá',
        reactions: new Map(),
        ...where,
      }).id;
    // The reader's own comment stays visible and carries a reply by user 7, which has to go by
    // itself.
    const id = write(1, { postId });
    write(7, { postId, commentId: id });
    write(7, { postId });
    write(7, { goodsId: 1 });
    const read = async () => {
      phone.dispatch(PostActions.getPostById(postId));
      await phone.ask(CommentStoreActions.getCommentRequest({ postId, refresh: true }));
      await phone.ask(GoodsActions.getCommentForGoodsRequest({ goodsId: 1, offset: 0 }));
      await until(() => !phone.read(PostSelectors.selectLoadingPost));
    };
    const shown = () => [
      phone.read(PostSelectors.selectPostById(postId))?.social.totalComment,
      phone.read(CommentStoreSelectors.selectCommentList(postId)).some(({ creatorId }) => creatorId === 7),
      phone.read(CommentStoreSelectors.selectChildCommentList(id)).length,
      phone.read(GoodsSelectors.selectCommentList(1)).some(({ creatorId }) => creatorId === 7),
    ];
    await read();
    const before = shown();
    await phone.ask(A.blockUserRequest({ targetUserId: 7 }));
    await until(() => !phone.read(PostSelectors.selectLoadingPost));
    const after = shown();
    await read();
    // The total is left out of the first comparison because it depends on the world. What the
    // store shows right after the block must equal what a fresh read brings.
    expect([before.slice(1), after]).toEqual([[true, 1, true], shown()]);
  }),
);
