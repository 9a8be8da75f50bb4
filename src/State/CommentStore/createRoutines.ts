import type { ApolloClient } from '@apollo/client';

import { playBurstBubblesSound } from '@/Utils/sounds';

import { toFailedStatus } from '../failedComment';
import { routine } from '../routine';
import {
  CommentStoreActions as A,
  type CommentPlace,
  type CreateChildComment,
  type CreateComment,
  type NewComment,
} from './actions';
import { heldComment, sendEdit } from './editRoutines';
import { toWriting, writeComment, writeReply } from './writers';

/**
 * A retry may come for what is no new comment: for an edit that has failed, or for one that has been found at the
 * service or deleted since.
 */
function* finishOld(client: ApolloClient, place: CommentPlace, request: NewComment) {
  if (!request.isRetry) return false;
  const held = yield* heldComment(place);
  if (held?.isUnsent) return false;
  if (held) yield* sendEdit(client, place, { ...request, imageId: held.imageId });
  return true;
}

export const createComment = routine(
  A.createCommentRequest,
  ({ postId, previewData }: CreateComment, error) =>
    A.createCommentFailure({ postId, tempId: previewData.id, status: toFailedStatus(error) }),
  function* (client, request) {
    const { postId, previewData } = request;
    const tempId = previewData.id;
    if (yield* finishOld(client, { postId, id: tempId, commentId: tempId }, request))
      return { commentId: tempId, tempCommentId: tempId };

    const { id } = yield* writeComment(client, toWriting(request, { postId }));
    playBurstBubblesSound();
    return { commentId: id, tempCommentId: tempId };
  },
);

export const createChildComment = routine(
  A.createChildCommentRequest,
  ({ postId, commentId, previewData }: CreateChildComment, error) =>
    A.createChildCommentFailure({
      postId,
      commentId,
      tempId: previewData.id,
      status: toFailedStatus(error),
    }),
  function* (client, request) {
    const { postId, commentId, previewData } = request;
    const tempId = previewData.id;
    if (yield* finishOld(client, { postId, id: tempId, commentId }, request))
      return { childCommentId: tempId, tempChildCommentId: tempId };

    const answered = yield* heldComment({ postId, id: commentId, commentId });
    if (!commentId || answered?.isUnsent) throw new Error('The server does not have the comment to answer');
    const { id } = yield* writeReply(client, toWriting(request, { commentId }));
    playBurstBubblesSound();
    return { childCommentId: id, tempChildCommentId: tempId };
  },
);
