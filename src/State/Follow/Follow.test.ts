/*
 * Drives the Follow and Profile state through one store whose server answers are canned per field,
 * then reads the outcome back through selectors. Most tests dispatch an action, wait until the
 * store has settled, and compare lists and totals together. Where a test leaves the wait out, it
 * is looking at what shows before the server has answered. User 1 is signed in throughout, and
 * user 5 is the usual counterpart.
 */
import type { Action } from '@reduxjs/toolkit';

import { BlockActions } from '../Block';
import { ProfileActions, ProfileSelectors } from '../Profile';
import { settle, startStore } from '../testStore';
import { FollowActions as A, FollowSelectors as S } from '.';

/**
 * The signed-in user; `start` logs in with this id, so selectors called with it read the user's
 * own lists and totals.
 */
const ME = 1;
const OTHER = 5;
const pair = { followingId: OTHER, userId: ME };

/**
 * Gives a fresh store for each call, already logged in. `send` waits until things have settled,
 * while `store.dispatch` returns at once, so a test picks between them to see the state before or
 * after the server's answer.
 */
const start = (answers: Parameters<typeof startStore>[0] = {}) => {
  const store = startStore(answers);
  const send = async (action: Action) => {
    store.dispatch(action);
    await settle();
  };
  store.dispatch(
    ProfileActions.login({ token: 'T', refreshToken: 'R', currentUser: { id: ME }, isSetPassword: true }),
  );
  return { store, send, read: <Value>(select: (state: any) => Value) => select(store.getState()) };
};

test.each([
  ['followUser', 'NONE', 'REQUESTED'],
  ['unFollowUser', 'ACCEPTED', 'NONE'],
  ['acceptFollowUser', 'NONE', 'NONE'],
  ['rejectFollower', 'NONE', 'NONE'],
] as const)('%s is shown at once, and taken back when the server does not do it', async (name, from, to) => {
  // The action is called `acceptFollowUser` but the server field is `acceptFollow`; the other
  // three share one name. Without this mapping the failing answer would be set for a field that is
  // not asked.
  const field = name === 'acceptFollowUser' ? 'acceptFollow' : name;
  // A change can fail in two ways: the server answers that it did not do it, or the call itself is
  // rejected. Both must end in the same state.
  for (const answer of [() => ({ success: false }), () => Promise.reject(new Error('offline'))]) {
    const { store, send, read } = start({ [field]: answer });
    const me = () => read(ProfileSelectors.selectUserById(ME));
    const status = () => read(ProfileSelectors.selectUserById(OTHER))?.followStatusOfMe;
    // Both totals start at 3, so a change that was shown early and not fully taken back would
    // leave a 2 or a 4 in one of them.
    const counts = () => [me()?.totalFollower, me()?.totalFollowing];
    const known = { totalFollower: 3, totalFollowing: 3 };
    store.dispatch(ProfileActions.getProfileSuccess({ id: ME, ...known } as never));
    store.dispatch(ProfileActions.getProfileSuccess({ id: OTHER, followStatusOfMe: from } as never));

    const callback = jest.fn();
    store.dispatch(A[name]({ ...pair, followStatus: 'ACCEPTED', callback }));
    // Checked before any wait, so this is the early state. For accepting and rejecting it stays
    // NONE, since those change who follows the user and not whom the user follows.
    expect(status()).toBe(to);
    await settle();
    expect([status(), counts()]).toEqual([from, [3, 3]]);
    expect(callback.mock.calls).toEqual([[expect.any(Error), undefined]]);
    await send(A.getFollowerRequestSuccess({ offset: 0, count: 0, data: [] }));
    expect(read(S.selectFollowingRequest)).toEqual([]);
  }
});

/** Every order of three quick presses, each of which the server takes or refuses. */
const presses = ['followUser', 'unFollowUser'].flatMap((name) => [`${name} taken`, `${name} refused`]);
/**
 * Four kinds of press in three places give 4 × 4 × 4 = 64 runs.
 */
const sequences = presses.flatMap((a) => presses.flatMap((b) => presses.map((c) => [a, b, c])));
test.each(sequences)('%s, %s, %s: the screen ends where the server does', async (...sequence) => {
  const server = { status: 'ACCEPTED' };
  // Holds only "taken" or "refused" for each press. Each answer shifts off the next one, which
  // fits the right press only if the changes reach the server in the order they were pressed.
  const outcomes = sequence.map((press) => press.split(' ')[1]);
  const answer = (status: string) => async () => {
    await settle();
    if (outcomes.shift() === 'refused') throw new Error('refused');
    // Following somebody who is followed already sends no new request.
    if (status !== 'REQUESTED' || server.status !== 'ACCEPTED') server.status = status;
    return { success: true };
  };
  const { store, read } = start({ followUser: answer('REQUESTED'), unFollowUser: answer('NONE') });
  // The status towards user 5, and how many the user follows in all.
  const shown = () => {
    const status = read(ProfileSelectors.selectFollowStatusOfMeWithOtherUser(OTHER));
    return [status, read(ProfileSelectors.selectUserById(ME))?.totalFollowing];
  };
  // Stands for a profile read at this moment: it brings in whatever the server holds, even while
  // presses are still waiting for their answer.
  const known = () => {
    const followStatusOfMe = server.status as never;
    store.dispatch(ProfileActions.getProfileSuccess({ id: OTHER, followStatusOfMe } as never));
  };
  store.dispatch(ProfileActions.getProfileSuccess({ id: ME, totalFollowing: 3 } as never));
  known();
  // Nothing is awaited between the presses, so the second and third come while the first is still
  // open. Each passes on the status that the screen shows at that moment.
  for (const press of sequence) {
    const [name] = press.split(' ') as ['followUser' | 'unFollowUser'];
    store.dispatch(A[name]({ ...pair, followStatus: shown()[0] as never }));
  }
  await settle();
  // A profile that was read meanwhile tells what is about to change.
  known();
  // Each answer waits a turn itself and the answers may come one after the other, so a single turn
  // would not reach the last of them.
  for (let turn = 0; turn < 9; turn += 1) await settle();
  // The server can be ACCEPTED here only if no unfollow was taken, because a new follow gives
  // REQUESTED. So the total is still 3 in that case and 2 in every other: unfollow taken, follow
  // taken, follow refused ends as REQUESTED with 2, as a request is no follow yet.
  const isFollowed = server.status === 'ACCEPTED';
  // Sent requests are compared only while the user still follows: then none may be listed, since
  // following again has asked for nothing new.
  const requests = isFollowed ? read(S.selectFollowingRequest) : [];
  expect([...shown(), requests]).toEqual([server.status, isFollowed ? 3 : 2, []]);
});

test('requests wait, offer a follow-back once accepted, and go when they are answered', async () => {
  const done = () => ({ success: true });
  const asked = [
    { id: 50, userId: 5, followed: false },
    { id: 60, userId: 6, followed: true },
    { id: 70, userId: 7, followed: false },
  ];
  const { send, read } = start({
    findFollowerRequestByUserId: () => ({ count: 3, data: asked }),
    acceptFollow: done,
    rejectFollower: done,
    followUser: done,
  });
  // Writes each request as the user's id, with " back" added where a follow-back is offered, so
  // that one comparison covers both.
  const waiting = () =>
    read(S.selectFollowerRequest).map(
      ({ userId, showFollowBack }) => `${userId}${showFollowBack ? ' back' : ''}`,
    );
  const total = () => read(S.selectTotalFollowerRequest);
  const followers = () => read(ProfileSelectors.selectUserById(ME))?.totalFollower;

  await send(A.getFollowerRequestRequest({}));
  await send(A.acceptFollowUser({ followingId: 5, userId: ME }));
  await send(A.acceptFollowUser({ followingId: 6, userId: ME }));
  // From three requests, 5 stays with an offer because the user does not follow them, 6 goes
  // because the user already does, and 7 is untouched. Two were answered, so the total falls from
  // 3 to 1 and two followers are gained.
  expect([waiting(), total(), followers()]).toEqual([['5 back', '7'], 1, 2]);
  // A refused request was no follower.
  await send(A.rejectFollower({ followingId: 7, userId: ME }));
  expect([waiting(), total(), followers()]).toEqual([['5 back'], 0, 2]);
  await send(A.followUser({ followingId: 5, userId: ME, shouldHandleFollowBack: true }));
  expect(waiting()).toEqual([]);
  // The server's answer holds no user record, so the new entry has its `following.id` from the
  // `followingId` of the press.
  expect(read(S.selectFollowingRequest)).toMatchObject([{ followingId: 5, following: { id: 5 } }]);
  // Removing a follower does not count as answering a request.
  await send(A.rejectFollower({ followingId: 6, userId: ME }));
  expect([total(), followers()]).toEqual([0, 1]);
});

test('when all that are shown have been accepted, the next page of requests follows them', async () => {
  const waiting = [5, 6, 7].map((userId) => ({ id: userId + 10, userId }));
  const { send, read } = start({
    // Cuts pages of two from what is still waiting, so the same offset means another request once
    // some have been accepted.
    findFollowerRequestByUserId: ({ filter: { offset } }) => ({
      count: waiting.length,
      data: waiting.slice(offset, offset + 2),
    }),
    acceptFollow: ({ followingId }) => {
      waiting.splice(
        waiting.findIndex(({ userId }) => userId === followingId),
        1,
      );
      return { success: true };
    },
  });
  await send(A.getFollowerRequestRequest({}));
  for (const followingId of [5, 6]) await send(A.acceptFollowUser({ followingId, userId: ME }));
  // The screen holds two entries, 5 and 6, but the server has only 7 left. Offset 2 sent as it is
  // would give an empty page; less the two accepted it becomes 0 and finds 7.
  await send(A.getFollowerRequestRequest({ offset: 2 }));
  expect(read(S.selectFollowerRequest).map(({ userId }) => userId)).toEqual([5, 6, 7]);
});

test('a request that is accepted becomes a follow; read or told twice, it stands there once', async () => {
  const { store, send, read } = start({
    followUser: () => ({ success: true }),
    findFollowingRequestByUserId: () => ({ count: 1, data: [{ id: 50, followingId: OTHER }] }),
    findFollowingByUserId: () => ({ count: 1, data: [{ id: 6 }] }),
  });
  const shown = () => [
    read(S.selectFollowingRequest).map(({ following }) => following.id),
    read(S.selectTotalFollowingRequest),
    read(S.selectFollowingList(ME))?.map(({ id }) => id),
    read(S.selectTotalFollowing(ME)),
  ];
  await send(A.getFollowingListRequest({ targetUserId: ME }));
  await send(A.getFollowingRequestRequest({}));
  await send(A.followUser(pair));
  // The request to user 5 had been loaded before the press, so the press adds neither a second
  // entry nor a second count.
  expect(shown()).toEqual([[OTHER], 1, [6], 1]);
  for (let notice = 0; notice < 2; notice += 1) store.dispatch(A.requestAccepted(pair));
  // The first notice moves user 5 from the requests to the front of the follows and raises that
  // total from 1 to 2. The second finds them there and changes nothing.
  expect(shown()).toEqual([[], 0, [OTHER, 6], 2]);
});

test('a search has a list of its own; pages of a user follow each other; log-out empties all', async () => {
  const { store, send, read } = start({
    // The two pages overlap in one user: for user 4 they are 41, 42 and then 42, 43. The list must
    // show 42 once. A search gives 49, which no page holds.
    findFollowerByUserId: ({ targetUserId, filter: { offset, q } }) => ({
      count: 3,
      data: (q ? [9] : offset ? [2, 3] : [1, 2]).map((id) => ({ id: targetUserId * 10 + id })),
    }),
  });
  const ids = (users: { id: number }[] | null) => users?.map(({ id }) => id);
  const list = () => ids(read(S.selectFollowerList(4)));
  // A list that was never loaded is undefined and not empty, and logging out brings it back to
  // that.
  expect(list()).toBeUndefined();
  await send(A.getFollowerListRequest({ targetUserId: 4 }));
  await send(A.getFollowerListRequest({ targetUserId: 4, offset: 2 }));
  await send(A.getFollowerListRequest({ targetUserId: 4, q: 'Nam' }));
  expect([list(), ids(read(S.selectFollowerSearchList))]).toEqual([[41, 42, 43], [49]]);

  // The search is closed before its answer is there. The late answer must not fill the list again,
  // and loading must still end.
  store.dispatch(A.getFollowerListRequest({ targetUserId: 4, q: 'Na' }));
  store.dispatch(A.clearDataFollowerSearch());
  await settle();
  expect([read(S.selectFollowerSearchList), read(S.selectLoadingFollowerList)]).toEqual([[], false]);
  store.dispatch(ProfileActions.logout());
  expect(list()).toBeUndefined();
});

test('who is followed no more leaves list and search; a withdrawn request was no follow yet', async () => {
  const { store, send, read } = start({
    findFollowingByUserId: () => ({ count: 2, data: [{ id: OTHER }, { id: 6 }] }),
  });
  const shown = () => [
    read(S.selectFollowingList(ME))?.map(({ id }) => id),
    read(S.selectFollowingSearchList).map(({ id }) => id),
    read(S.selectTotalFollowing(ME)),
  ];
  await send(A.getFollowingListRequest({ targetUserId: ME }));
  await send(A.getFollowingListRequest({ targetUserId: ME, q: 'Nam' }));
  // Taking back a request leaves the follows and their total as they are, because it was never
  // counted among them.
  store.dispatch(A.removeFollowing({ userId: ME, followingId: 9, followStatus: 'REQUESTED' }));
  expect(shown()).toEqual([[OTHER, 6], [OTHER, 6], 2]);
  store.dispatch(A.removeFollowing({ ...pair, followStatus: 'ACCEPTED' }));
  expect(shown()).toEqual([[6], [6], 1]);
});

test('who is blocked leaves all lists of people, and the requests on both sides', async () => {
  const people = { count: 2, data: [{ id: OTHER }, { id: 6 }] };
  const { store, send, read } = start({
    findFollowerByUserId: () => people,
    findFollowingByUserId: () => people,
    findFollowerRequestByUserId: () => ({ count: 1, data: [{ id: 50, userId: OTHER }] }),
    findFollowingRequestByUserId: () => ({ count: 1, data: [{ id: 60, following: { id: OTHER } }] }),
    findUserSuggestForFollowV2: () => people,
  });
  // Loads the lists of two owners, since a block has to reach the lists of other users as well as
  // the user's own.
  for (const targetUserId of [ME, 6]) {
    await send(A.getFollowerListRequest({ targetUserId }));
    await send(A.getFollowingListRequest({ targetUserId }));
  }
  await send(A.getFollowerRequestRequest({}));
  await send(A.getFollowingRequestRequest({}));
  await send(A.getSuggestUserFollowListRequest({}));

  // With `useUnblockAPI` set the same action must leave the lists alone. The id is sent as a
  // string, while the lists hold numbers.
  store.dispatch(BlockActions.blockUserSuccess({ targetUserId: String(OTHER), useUnblockAPI: true }));
  expect(read(S.selectFollowerList(ME))).toHaveLength(2);
  store.dispatch(BlockActions.blockUserSuccess({ targetUserId: String(OTHER) }));
  for (const userId of [ME, 6])
    for (const list of [S.selectFollowerList(userId), S.selectFollowingList(userId)])
      expect(read(list)).toMatchObject([{ id: 6 }]);
  expect(read(S.selectSuggestUserFollow)).toMatchObject([{ id: 6 }]);
  const totals = [
    S.selectTotalFollower(ME),
    S.selectTotalFollowing(ME),
    S.selectTotalFollowerRequest,
    S.selectTotalFollowingRequest,
  ];
  // Each list of people showed two and loses one; each side had a single request and ends at 0.
  expect(totals.map(read)).toEqual([1, 1, 0, 0]);
  expect([read(S.selectFollowerRequest), read(S.selectFollowingRequest)]).toEqual([[], []]);
});
