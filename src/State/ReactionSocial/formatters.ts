import { EMOTICON_TYPE } from '@/Config/emoticons';
import type { FOLLOW_STATUS } from '@/Config/follow';
import type { ServerReaction, ServerShare } from '@/Services/documents';
import { readRecord } from '@/Utils/json';
import { mapV2 } from '@/Utils/lists';

/** The lists of users who reacted: one for each kind and one for all. */
export const ObjectReactions = { ...EMOTICON_TYPE, ALL: 'ALL' } as const;
export type ReactionKey = keyof typeof ObjectReactions;

/** Somebody who reacted or shared. */
export type ReactionUserRecord = {
  id?: number;
  name?: string | null;
  avatar: { url?: string | null };
  label: Record<string, unknown>;
  /** How the viewer stands to this user; missing where there is no relation. */
  followStatus?: FOLLOW_STATUS;
  emoticonType?: EMOTICON_TYPE;
};

const formatUser = (user?: ServerShare | null): ReactionUserRecord => ({
  id: user?.id,
  name: user?.name,
  avatar: { url: user?.avatar?.urlOptimize },
  label: readRecord(user?.label),
  followStatus: user?.followings?.[0]?.followStatus,
});

export const formatUserReaction = (list?: ServerReaction[] | null): ReactionUserRecord[] =>
  mapV2(list, ({ user, emoticonType }) => ({ ...formatUser(user), emoticonType }));

export const formatUserShare = (list?: ServerShare[] | null): ReactionUserRecord[] =>
  mapV2(list, (user) => formatUser(user));
