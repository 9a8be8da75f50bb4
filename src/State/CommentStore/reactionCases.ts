import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import type { EMOTICON_TYPE } from '@/Config/emoticons';

import { getNewEmoticonStatistics } from '../Post/reactions';
import { ReactionSocialActions } from '../ReactionSocial/actions';
import { acceptReaction, noteReaction, refuseReaction } from '../ReactionSocial/openReactions';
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

const keyOf = ({ id, commentId }: CommentPlace) => `${id === commentId ? 'comment' : 'reply'} ${id}`;

/** The viewer's reaction is shown at once, and taken back when the server refuses it. */
export const addReactionCases = (builder: ActionReducerMapBuilder<CommentState>) =>
  builder
    .addCase(ReactionSocialActions.reactionSocialRequest, (state, { payload }) => {
      const place = payload.commentDataExtra;
      const comment = place && findComment(state, place);
      if (!comment) return;
      noteReaction(state.openReactions, keyOf(place), comment.emoticonReacted);
      react(comment, payload.emoticonType);
    })
    .addCase(ReactionSocialActions.reactionSocialSuccess, (state, { payload }) => {
      const place = payload.commentDataExtra;
      if (place) acceptReaction(state.openReactions, keyOf(place), payload.emoticonType);
    })
    .addCase(ReactionSocialActions.reactionSocialFailure, (state, { payload }) => {
      const place = payload.commentDataExtra;
      const former = place && refuseReaction(state.openReactions, keyOf(place));
      const comment = former && findComment(state, place);
      if (comment) react(comment, former.emoticonType);
    });
