import { FOLLOW_STATUS } from '@/Config/follow';
import type { ServerProfile } from '@/Services/documents';
import { jsonParse } from '@/Utils/json';
import { resetNullValuesWithRecursive } from '@/Utils/records';

import type { ProfileRecord, UserChip, UserRecord } from './records';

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

const formatChip = (user: ServerUser | null | undefined) => ({
  avatar: user?.avatar,
  id: user?.id,
  name: user?.name,
  label: jsonParse(user?.label),
  isBlocked: !user?.name,
});

export const formatFollowStatus = (user?: ServerUser | null): UserChip => ({
  ...formatChip(user),
  followStatusOfMe: user?.followStatus ?? FOLLOW_STATUS.NONE,
});

type FollowRequest = { followStatus?: FOLLOW_STATUS; followed?: boolean | null } & Partial<
  Record<'following' | 'user', ServerUser | null> & Record<'followingId' | 'userId', number>
>;
/** Whom the signed-in user has asked. The record is missing when they are gone. */
export const formatAskedUser = ({ following, followingId, followStatus }: FollowRequest): UserChip => ({
  ...formatChip(following),
  id: following?.id ?? followingId,
  followStatusOfMe: followStatus ?? FOLLOW_STATUS.NONE,
});

/** Who has asked the signed-in user: the status of such a request is theirs, not the user's towards them. */
export const formatAskingUser = ({ user, userId, followed }: FollowRequest): UserRecord => ({
  ...formatChip(user),
  id: user?.id ?? userId,
  ...(followed && { followStatusOfMe: FOLLOW_STATUS.ACCEPTED }),
});

/** As `formatFollowStatus`, for lists that tell the follow status through the user's followings. */
export const formatFollowStatusReaction = (user?: ServerUser | null): UserChip => ({
  ...formatChip(user),
  followStatusOfMe: firstStatus(user?.followings),
});
