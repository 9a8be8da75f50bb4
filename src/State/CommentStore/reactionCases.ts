import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import type { EMOTICON_TYPE } from '@/Config/emoticons';

import { addEarlyChange } from '../earlyChanges';
import { getNewEmoticonStatistics } from '../Post/reactions';
import { ReactionSocialActions } from '../ReactionSocial/actions';
import type { CommentPlace } from './actions';
import type { CommentRecord } from './records';
import { findComment, type CommentState } from './state';

const react = (comment: CommentRecord, next?: EMOTICON_TYPE) => {
  const previous = comment.emoticonReacted;
  comment.statisticReaction = getNewEmoticonStatistics({
    emoticonStatistics: comment.statisticReaction,
    previousEmoticonType: previous,
    nextEmoticonType: next,
  });
  comment.totalLike += Number(!!next) - Number(!!previous);
  comment.reacted = !!next;
  comment.emoticonReacted = next;
};

const toKey = ({ postId, commentId, id }: CommentPlace) => [postId, commentId, id].join();
const toPlace = (key: string): CommentPlace => {
  const [postId = 0, commentId = 0, id = 0] = key.split(',').map(Number);
  return { postId, commentId, id };
};

/** The viewer's reactions on comments and replies. */
export const addReactions = (builder: ActionReducerMapBuilder<CommentState>) =>
  addEarlyChange(builder, ReactionSocialActions.reactionSocialRequest, {
    open: (state) => state.earlyReactions,
    values: ({ commentDataExtra, emoticonType }): Record<string, EMOTICON_TYPE | undefined> =>
      commentDataExtra ? { [toKey(commentDataExtra)]: emoticonType } : {},
    find: (state, key) => findComment(state, toPlace(key)),
    read: (comment) => comment.emoticonReacted,
    show: react,
  });
