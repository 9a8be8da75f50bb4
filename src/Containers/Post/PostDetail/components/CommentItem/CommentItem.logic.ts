/*
 * Holds the behaviour of one comment row: reacting, answering, opening the menu, retrying and
 * deleting. Callbacks read the props from data.current when they run, so a late tap acts on the
 * comment as it is then. Requests go out through the store actions in the props, while answers and
 * finished deletions are passed on to the screen and its comment bar. The view gets back the two
 * dialog states, the row's ref, the gesture and one merged set of handlers.
 */
import { useEffect } from 'react';

import { useOpening } from '@/Components/modalKit/useOpening';
import { useReactionButton } from '@/Components/ReactionPost';
import { COMMENT_STATUS } from '@/Config/community';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import type { CommentRecord } from '@/State/CommentStore';
import { playLikeSound } from '@/Utils/sounds';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

/**
 * A top-level comment has its own id as commentId, a reply has its parent's: id 7 with commentId 7
 * is a comment, id 9 with commentId 7 is a reply to it.
 */
const isReply = ({ id, commentId }: CommentRecord) => id !== commentId;
/**
 * Names the target by exactly one key: reply 9 under comment 7 gives { childCommentId: 9 }, and
 * comment 7 gives { commentId: 7 }.
 */
const getSubject = (item: CommentRecord) =>
  isReply(item) ? { childCommentId: item.id } : { commentId: item.id };

export const useCommentItemLogic = (props: Props) => {
  const { item, onRow } = props;
  const { id, commentId, emoticonReacted } = item;
  const data = useDataToRef(props);
  const menu = useOpening();
  const deletion = useOpening();

  const { itemRef, panGesture, reactionHandlers } = useReactionButton({
    emoticonReacted,
    canSlideBack: true,
    // The parent's id travels in commentDataExtra, because getSubject leaves it out for a reply.
    onReact(emoticonType) {
      const { item: now, postId, reaction } = data.current;
      const commentDataExtra = { postId, id: now.id, commentId: now.commentId };
      reaction({ emoticonType, ...getSubject(now), commentDataExtra });
      playLikeSound();
    },
  });
  // Refs are attached before effects run, so the row's view is there to hand over. Whatever onRow
  // returns becomes the cleanup, run when an id changes or the row goes away.
  useEffect(
    () => onRow(data.current.item, itemRef.current),
    // oxlint-disable-next-line react/exhaustive-deps -- the ids alone tell which row this is
    [onRow, id, commentId],
  );

  const handlers = useHandlers({
    ON_MORE: RequireLoginService.handle<void>(() => {
      // The name and the text have long presses of their own, which the disabled state of the
      // row's touchable does not cover, so a comment still being posted is turned away here as
      // well.
      if (data.current.item.status !== COMMENT_STATUS.POSTING) menu.open();
    }),
    ON_REPLY: RequireLoginService.handle<void>(() => data.current.onReply(data.current.item)),
    ON_VIEW_STATISTIC: RequireLoginService.lead<void>(() => {
      const { item: now } = data.current;
      push(ROUTE_NAME.POST_REACTION_STATISTIC, {
        statisticReaction: now.statisticReaction,
        ...getSubject(now),
      });
    }),
    /** The store knows whether it was the comment or a change of it that failed. */
    ON_RETRY() {
      const { item: now, postId, createComment, createChildComment, ...screen } = data.current;
      const { content, stickerId, media } = now;
      const request = { postId, content: content?.trim(), stickerId, media, previewData: now, isRetry: true };
      if (isReply(now))
        createChildComment({
          ...request,
          commentId: now.commentId,
          // An answer comes only with success; without one the screen is told nothing.
          callback: (_error, answer) => answer && screen.onCreateChildCommentSuccess(answer),
        });
      else createComment(request);
    },
    ON_DELETE_SUBMIT() {
      const { item: now, postId, deleteComment, commentInputRef } = data.current;
      deleteComment({
        postId,
        id: now.id,
        commentId: now.commentId,
        // The bar hears of the deletion only once it has succeeded, so a failed one leaves a
        // change or an answer in progress untouched. It gets the record read when the deletion was
        // sent.
        callback(error) {
          if (error) tellFailure(error);
          else commentInputRef.current?.onDeleteComment(now);
        },
      });
    },
  });

  return { menu, deletion, itemRef, panGesture, handlers: { ...handlers, ...reactionHandlers } };
};
