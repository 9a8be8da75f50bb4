import { createAction } from '@reduxjs/toolkit';

import type { EMOTICON_TYPE } from '@/Config/emoticons';
import type { ServerReaction, ServerShare } from '@/Services/documents';

import type { CommentPlace } from '../CommentStore/actions';
import type { Callback } from '../routine';

/** The viewer's new reaction on one post, comment or reply; without a kind the old one is taken back. */
type ReactionRequest = {
  postId?: number;
  commentId?: number;
  childCommentId?: number;
  emoticonType?: EMOTICON_TYPE;
  /** Set for comments and replies only: where they are held. */
  commentDataExtra?: CommentPlace;
} & Callback;

export type ReactionFilter = {
  where: { postId?: number; commentId?: number; childCommentId?: number; emoticonType?: EMOTICON_TYPE };
  limit: number;
  offset: number;
};

const on = <Payload = void>(name: string) => createAction<Payload>(`ReactionSocial/${name}`);

export const ReactionSocialActions = {
  /** Shown at once by the domain that holds what is reacted to. */
  reactionSocialRequest: on<ReactionRequest>('reactionSocialRequest'),

  getReactionsRequest: on<{ filter: ReactionFilter } & Callback>('getReactionsRequest'),
  getReactionsSuccess: on<{ filter: ReactionFilter; listUser: ServerReaction[] }>('getReactionsSuccess'),
  clearDataReaction: on('clearDataReaction'),

  getSharesRequest: on<{ postId: number; filter: { limit: number; offset: number } } & Callback>(
    'getSharesRequest',
  ),
  getSharesSuccess: on<{ postId: number; listUser: ServerShare[]; count: number; offset: number }>(
    'getSharesSuccess',
  ),
  clearDataSharesStatistic: on('clearDataSharesStatistic'),
};
