import type { ApolloClient } from '@apollo/client';
import { put } from 'redux-saga/effects';

import { CREATE_CHILD_COMMENT_MUTATION, CREATE_COMMENT_MUTATION } from '@/Services/documents';
import { mutate } from '@/Services/graphql/requests';
import { playBurstBubblesSound } from '@/Utils/sounds';

import { toFailedStatus } from '../failedComment';
import { routine, wait } from '../routine';
import { uploadIds } from '../uploadFiles';
import {
  CommentStoreActions as A,
  type CommentPlace,
  type CreateChildComment,
  type CreateComment,
  type NewComment,
} from './actions';
import { heldComment, sendEdit } from './editRoutines';
import { readNewerComments, readNewerReplies } from './newerOnes';

/** When the user retries a failed edit the comment is there already: a new one would be its double. */
function* repeatEdit(client: ApolloClient, place: CommentPlace, request: NewComment) {
  const held = request.isRetry ? yield* heldComment(place) : undefined;
  if (!held || held.isUnsent) return false;
  yield* sendEdit(client, place, { ...request, imageId: held.imageId });
  return true;
}

export const createComment = routine(
  A.createCommentRequest,
  ({ postId, previewData }: CreateComment, error) =>
    A.createCommentFailure({ postId, tempId: previewData.id, status: toFailedStatus(error) }),
  function* (client, request) {
    const { postId, previewData, content, stickerId, media } = request;
    const tempId = previewData.id;
    if (yield* repeatEdit(client, { postId, id: tempId, commentId: tempId }, request))
      return { commentId: tempId, tempCommentId: tempId };

    const [imageId] = yield* wait(uploadIds(media && [media]));
    const input = { postId, content, stickerId, mediaContentId: imageId };
    const { createComment: created } = yield* wait(mutate(CREATE_COMMENT_MUTATION, { input }, client));
    yield put(A.createCommentSuccess({ postId, id: created.id, tempId, imageId }));
    yield* readNewerComments(postId);
    playBurstBubblesSound();
    return { commentId: created.id, tempCommentId: tempId };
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
    const { postId, commentId, previewData, content, stickerId, media } = request;
    const tempId = previewData.id;
    if (yield* repeatEdit(client, { postId, id: tempId, commentId }, request))
      return { childCommentId: tempId, tempChildCommentId: tempId };

    const answered = yield* heldComment({ postId, id: commentId, commentId });
    if (!commentId || answered?.isUnsent) throw new Error('The server does not have the comment to answer');
    const [imageId] = yield* wait(uploadIds(media && [media]));
    const input = { content, commentId, stickerId, mediaContentId: imageId };
    const answer = yield* wait(mutate(CREATE_CHILD_COMMENT_MUTATION, { input }, client));
    const { id } = answer.createChildComment;
    yield put(A.createChildCommentSuccess({ postId, commentId, id, tempId, imageId }));
    yield* readNewerReplies(commentId);
    playBurstBubblesSound();
    return { childCommentId: id, tempChildCommentId: tempId };
  },
);
