/*
 * Reads the profile state for screens and routines. Plain fields go through field, and anything
 * about a user goes through userById, which gives null for somebody unknown. Selectors that need
 * an id or a list name take it first and return the function that reads the store.
 */
import { FOLLOW_STATUS } from '@/Config/follow';

import type { PostEntry, PostGroupList, StoredMedia, UserRecord } from './records';
import type { ProfileState } from './state';

type Store = { profile: ProfileState };

/**
 * One shared array, because a new empty one at each call would look like a change to useSelector
 * and render the screen again.
 */
const noPosts: PostEntry[] = [];
const field =
  <Name extends keyof ProfileState>(name: Name) =>
  ({ profile }: Store) =>
    profile[name];
/**
 * An id of 0, null or undefined gives null just as an unknown user does, so callers have a single
 * empty case to handle.
 */
const userById = ({ profile }: Store, id?: number | null): UserRecord | null =>
  (id && profile.objectUsers[id]) || null;

export const ProfileSelectors = {
  selectToken: field('token'),
  selectRefreshToken: field('refreshToken'),
  // Holding a token is what counts as logged in; currentUserId plays no part.
  selectLogged: ({ profile }: Store) => !!profile.token,
  selectIsSetPassword: field('isSetPassword'),
  selectLastUserEmail: field('lastUserEmail'),
  selectBlockInfo: field('blockInfo'),
  selectAppleAccountInfo: field('appleAccountInfo'),
  selectTokenFb: field('tokenFb'),

  selectCurrentUserId: field('currentUserId'),
  selectCurrentUser: (store: Store) => userById(store, store.profile.currentUserId),
  selectCurrentUserEmail: (store: Store) => userById(store, store.profile.currentUserId)?.email,
  // The record types the avatar as unknown, hence the cast. A profile without a picture holds an
  // empty text there, which has no urlOptimize, so the result is undefined.
  selectCurrentUserAvatar: (store: Store) =>
    (userById(store, store.profile.currentUserId)?.avatar as StoredMedia | undefined)?.urlOptimize,
  selectUserById: (id?: number | null) => (store: Store) => userById(store, id),
  selectUserCoverById: (id: number) => (store: Store) => userById(store, id)?.cover,
  selectUserAvatarById: (id: number) => (store: Store) => userById(store, id)?.avatar ?? null,
  /** The address of the picture, small enough for rows. */
  selectUserPictureById: (id: number) => (store: Store) => {
    const avatar = userById(store, id)?.avatar as Partial<StoredMedia> | undefined;
    // The choice is made with || so that an empty urlOptimize also falls back to the full picture.
    return avatar?.urlOptimize || avatar?.url;
  },
  selectUserNameById: (id: number) => (store: Store) => userById(store, id)?.name ?? null,
  // Undefined means that nothing is known about the user or the status, which differs from
  // FOLLOW_STATUS.NONE.
  selectFollowStatusOfMeWithOtherUser: (id: number) => (store: Store) =>
    userById(store, id)?.followStatusOfMe,
  /** Whether the service still holds them as followed, whatever is being changed about that. */
  selectIsStillFollowed: (id: number) => (store: Store) =>
    store.profile.earlyFollows[id]?.confirmed === FOLLOW_STATUS.ACCEPTED,
  // Gives the stored array itself, so the reference stays the same until the posts change.
  selectPostAllByUserId: (id: number) => (store: Store) => userById(store, id)?.postAll ?? noPosts,
  // This is the server's count and may exceed the number of posts loaded.
  selectCountPostAllByUserId: (id: number) => (store: Store) => userById(store, id)?.countPostAll ?? 0,

  selectLoadingUpdateAvatar: field('loadingUpdateAvatar'),
  selectLoadingUpdateCover: field('loadingUpdateCover'),

  selectPostTime: field('postTime'),
  selectCountPostTime: field('countPostTime'),
  // Tells which month or place the groups in the list belong to, or undefined after a reset.
  selectGroupsShown:
    (list: PostGroupList) =>
    ({ profile }: Store) =>
      profile.groupsShown[list],
  selectPostTimeDetail: field('postTimeDetail'),
  selectPostTimeSearch: field('postTimeSearch'),
  selectPostLocation: field('postLocation'),
  selectCountPostLocation: field('countPostLocation'),
  selectPostLocationDetail: field('postLocationDetail'),
  selectPostLocationSearch: field('postLocationSearch'),
  selectListPostProfile: field('listPostProfile'),
  selectListPostProfileKey: field('listPostProfileKey'),
  selectTotalListPostProfile: field('totalListPostProfile'),
};
