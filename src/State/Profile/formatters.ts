import { FOLLOW_STATUS } from '@/Config/follow';
import type { ServerProfile } from '@/Services/documents';
import { jsonParse } from '@/Utils/json';
import { resetNullValuesWithRecursive } from '@/Utils/records';

import type { ProfileRecord, UserChip } from './records';

type Following = { followStatus?: FOLLOW_STATUS | '' | null };

/** A user as the follow, reaction, share and tag lists of the server hold one. */
export type ServerUser = {
  id: number;
  name?: string | null;
  avatar?: unknown;
  label?: string | null;
  followStatus?: FOLLOW_STATUS | null;
  followings?: Following[] | null;
};

const firstStatus = (list?: Following[] | '' | null) => (list && list[0]?.followStatus) || FOLLOW_STATUS.NONE;

export const formatProfile = (profile: ServerProfile): ProfileRecord => {
  const { label, publicField, followings, followers, ...record } = resetNullValuesWithRecursive(
    profile,
  ) as ServerProfile;
  return {
    ...record,
    label: jsonParse(label),
    publicField: jsonParse(publicField),
    followStatusOfMe: firstStatus(followings),
    followStatusWithMe: firstStatus(followers),
  } as ProfileRecord;
};

const formatChip = (user: ServerUser | null | undefined, followStatusOfMe: FOLLOW_STATUS): UserChip => ({
  avatar: user?.avatar,
  id: user?.id,
  name: user?.name,
  label: jsonParse(user?.label),
  followStatusOfMe,
  isBlocked: !user?.name,
});

export const formatFollowStatus = (user?: ServerUser | null) =>
  formatChip(user, user?.followStatus ?? FOLLOW_STATUS.NONE);

type FollowRequest = { followStatus?: FOLLOW_STATUS } & Partial<
  Record<'following' | 'user', ServerUser | null> & Record<'followingId' | 'userId', number>
>;
/** The other one of a follow request, whose record is missing when they are gone. */
export const formatRequestUser = (request: FollowRequest, side: 'following' | 'user'): UserChip => ({
  ...formatChip(request[side], request.followStatus ?? FOLLOW_STATUS.NONE),
  id: request[side]?.id ?? request[`${side}Id`],
});

/** As `formatFollowStatus`, for lists that tell the follow status through the user's followings. */
export const formatFollowStatusReaction = (user?: ServerUser | null) =>
  formatChip(user, firstStatus(user?.followings));
