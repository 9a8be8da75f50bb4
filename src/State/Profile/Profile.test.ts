import type { UnknownAction } from '@reduxjs/toolkit';

import type { ServerPost } from '@/Services/documents';

import { BlockActions } from '../Block/actions';
import { FollowActions } from '../Follow/actions';
import { PostActions } from '../Post/actions';
import { reducers, type RootState } from '../reducers';
import { later, settle, startStore } from '../testStore';
import { formatProfile, ProfileActions as A, ProfileReducer, ProfileSelectors } from '.';

type Profile = ReturnType<typeof ProfileReducer>;
const after = (...actions: UnknownAction[]) =>
  actions.reduce<Profile | undefined>(ProfileReducer, undefined)!;

const login = A.login({
  token: 'T',
  refreshToken: 'R',
  currentUser: { id: 1, name: 'Linh', email: 'linh@tavuro.test' },
  isSetPassword: true,
});
const entry = (id: number, createdAt = '2026-05-03T10:00:00Z') => ({ id, indexAnimation: 0, createdAt });
const page = (offset: number, ...ids: number[]) =>
  A.getPostAllSuccess({ userId: 1, offset, count: 9, data: ids.map((id) => entry(id)) });
const idsOf = (state: Profile) => state.objectUsers[1]?.postAll?.map(({ id }) => id);

test('log-out keeps whom the app has met and why it had to be, and nothing else of the account', () => {
  const met = A.addUsers({ users: [{ id: 2, name: 'Nam', label: {}, followStatusOfMe: 'ACCEPTED' }] });
  const apple = A.setInfoAccountApple({ user: 'apple', givenName: 'L', familyName: '', email: '' });
  const leave = (reason?: Parameters<typeof A.logout>[0]) =>
    [login, met, page(0, 5), apple, A.logout(reason)].reduce<RootState | undefined>(reducers, undefined)!
      .profile;
  const left = leave({ isBlocked: true, blockMessage: 'Spam', blockKey: 'FAKE' });
  expect(left).toMatchObject({ token: '', currentUserId: null, blockInfo: { blockKey: 'FAKE' } });
  expect(left.appleAccountInfo.user).toBe('apple');
  expect(left.objectUsers).toEqual({ 1: { id: 1, name: 'Linh' }, 2: { id: 2, name: 'Nam', label: {} } });
  expect(leave().blockInfo).toBeNull();
});

test('a fetched profile of somebody else says nothing about the own password', () => {
  const stranger = formatProfile({ id: 2, name: 'Nam', isSetPassword: false } as never);
  const own = formatProfile({ id: 1, name: 'Linh', isSetPassword: false } as never);
  expect(after(login, A.getProfileSuccess(stranger)).isSetPassword).toBe(true);
  expect(after(login, A.getProfileSuccess(own)).isSetPassword).toBe(false);
});

test('a profile gets texts in place of nothing, and the follow status of both sides', () => {
  const server = { id: 2, bio: null, label: '{"first1000":true}', publicField: 'rubbish', followers: null };
  expect(
    formatProfile({ ...server, followings: [{ id: 1, followStatus: 'REQUESTED' }] } as never),
  ).toMatchObject({
    bio: '',
    label: { first1000: true },
    publicField: {},
    followStatusOfMe: 'REQUESTED',
    followStatusWithMe: 'NONE',
  });
});

test('pages of posts replace or follow each other, a new post leads, a deleted one goes', () => {
  const lists = after(login, page(0, 8, 7), page(2, 6));
  expect(idsOf(lists)).toEqual([8, 7, 6]);
  const post = { id: 9, createdAt: '2026-05-20T10:00:00Z', showOnProfile: true } as ServerPost;
  const month = { id: 8, postId: 8, indexAnimation: 0, title: '05-2026' };
  const steps = [login, page(0, 8, 7), A.getPostTimeSuccess({ offset: 0, count: 1, data: [month] })];
  const created = after(...steps, PostActions.createPostSuccess({ post }));
  expect(idsOf(created)).toEqual([9, 8, 7]);
  expect(created.postTime).toMatchObject([{ id: 9, title: '05-2026' }]);
  const hidden = after(...steps, PostActions.createPostSuccess({ post: { ...post, showOnProfile: false } }));
  expect(idsOf(hidden)).toEqual([8, 7]);
  const broughtBefore = after(...steps, PostActions.createPostSuccess({ post: { ...post, id: 8 } }));
  expect(idsOf(broughtBefore)).toEqual([8, 7]);
  const listPost = [8, 7].map((id) => ({ id, indexAnimation: 0, createdAt: '', resourceType: 'IMAGE' }));
  const found = A.getPostTimeDetailSuccess({
    isSearch: true,
    shown: '',
    data: [{ title: '20-05-2026', listPost }],
  });
  const deletion = PostActions.deletePostSuccess({ postId: 8, postType: 'EXPERIENCE' });
  const deleted = after(...steps, found, deletion);
  expect(idsOf(deleted)).toEqual([7]);
  expect(deleted.postTimeSearch[0]?.listPost).toMatchObject([{ id: 7 }]);
  expect(deleted.objectUsers[1]?.countPostAll).toBe(8);
});

test('an unfollowed user counts less only when the request had been accepted', () => {
  const followings = (followStatus: string) =>
    ProfileSelectors.selectCurrentUser({
      profile: after(
        login,
        A.getProfileSuccess(formatProfile({ id: 1, totalFollowing: 3 } as never)),
        FollowActions.unFollowUser({ followingId: 2, userId: 1, followStatus } as never),
      ),
    })?.totalFollowing;
  expect([followings('ACCEPTED'), followings('REQUESTED')]).toEqual([2, 3]);
});

test('a block ends what tied the two together, also in the counts of the user', () => {
  const follow = (followStatus: string) => [{ followStatus }];
  const blocked = after(
    login,
    A.getProfileSuccess(formatProfile({ id: 1, totalFollowing: 3, totalFollower: 4 } as never)),
    A.getProfileSuccess(
      formatProfile({ id: 2, followings: follow('ACCEPTED'), followers: follow('REQUESTED') } as never),
    ),
    BlockActions.blockUserSuccess({ targetUserId: 2 }),
  );
  expect(blocked.objectUsers[1]).toMatchObject({ totalFollowing: 2, totalFollower: 4 });
  expect(blocked.objectUsers[2]).toMatchObject({ followStatusOfMe: 'NONE', followStatusWithMe: 'NONE' });
});

test('a month that comes after its screen has closed, or fails, leaves the other lists alone', async () => {
  const months = [later<object>(), later<object>(), later<object>()];
  const store = startStore({ getPostTime: () => months[asked++]!.promise });
  let asked = 0;
  const ask = (isSearch: boolean) =>
    store.dispatch(A.getPostTimeDetailRequest({ startTime: '', endTime: '', isSearch }));
  const titles = () => {
    const { postTimeDetail, postTimeSearch } = store.getState().profile;
    return [postTimeDetail, postTimeSearch].map((groups) => groups.map(({ title }) => title));
  };
  const answer = (timeValue: string) => ({ count: 1, data: [{ timeValue, valueDay: [] }] });

  ask(true);
  ask(false);
  store.dispatch(A.resetPostTimeDetail());
  months[0]!.resolve(answer('01-02-2026'));
  months[1]!.resolve(answer('01-01-2026'));
  await settle();
  expect(titles()).toEqual([[], ['01-02-2026']]);

  ask(false);
  months[2]!.reject(new Error('refused'));
  await settle();
  expect(titles()).toEqual([[], ['01-02-2026']]);
});
