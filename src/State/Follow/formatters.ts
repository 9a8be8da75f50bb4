/*
 * Turns server records into the entries that the follow lists keep: the avatar is reduced to its
 * url, the status gets the name `followStatusOfMe`, and each entry remembers its `indexAnimation`.
 */
import { readRecord } from '@/Utils/json';
import { mapV2 } from '@/Utils/lists';

import type {
  FollowRequestEntry,
  FollowUserEntry,
  ServerFollowRequest,
  ServerFollowUser,
  ServerSuggestedUser,
} from './records';

export const formatFollow = (
  list?: (ServerSuggestedUser & Partial<ServerFollowUser>)[] | null,
): FollowUserEntry[] =>
  mapV2(list, ({ id, name, avatar, followStatus, label }, indexAnimation) => ({
    id,
    name,
    followStatusOfMe: followStatus,
    avatar: { url: avatar?.urlOptimize },
    label: readRecord(label),
    indexAnimation,
  }));

/**
 * Copes with records that hold only part of the data. After a press there is just `[{ followingId:
 * 5 }]`: `following.id` becomes 5, and names and urls stay undefined. No request starts with a
 * follow-back offer.
 */
export const formatFollowRequest = (list?: ServerFollowRequest[] | null): FollowRequestEntry[] =>
  mapV2(list, (request, indexAnimation) => {
    const { id, user, userId, following, followingId, createdAt, followStatus, followed } = request;
    return {
      id,
      user: { id: user?.id, name: user?.name, avatar: { url: user?.avatar?.urlOptimize } },
      userId,
      following: {
        id: following?.id ?? followingId,
        name: following?.name,
        avatar: { url: following?.avatar?.urlOptimize },
      },
      followingId,
      createdAt,
      followStatusOfMe: followStatus,
      followed,
      indexAnimation,
      showFollowBack: false,
    };
  });
