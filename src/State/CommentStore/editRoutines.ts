import type { ApolloClient } from '@apollo/client';
import { put, select, type Effect } from 'redux-saga/effects';

import { COMMENT_STATUS } from '@/Config/community';
import {
  DELETE_CHILD_COMMENT_BY_ID_MUTATION,
  DELETE_COMMENT_BY_ID_MUTATION,
  UPDATE_CHILD_COMMENT_BY_ID_MUTATION,
  UPDATE_COMMENT_BY_ID_MUTATION,
} from '@/Services/documents';
import { mutate } from '@/Services/graphql/requests';
import { playBurstBubblesSound } from '@/Utils/sounds';

import { toFailedStatus } from '../failedComment';
import { remove } from '../remove';
import { routine, wait } from '../routine';
import { uploadIds } from '../uploadFiles';
import {
  CommentStoreActions as A,
  type CommentPlace,
  type UpdateChildComment,
  type UpdateComment,
} from './actions';
import type { CommentRecord } from './records';
import { findComment, type CommentState } from './state';

export function* heldComment(
  place: CommentPlace,
): Generator<Effect, CommentRecord | undefined, CommentRecord> {
  return yield select(({ commentStore }: { commentStore: CommentState }) => findComment(commentStore, place));
}

type Edit = Pick<UpdateComment, 'content' | 'stickerId' | 'imageId' | 'media'>;

/** What is missing from the edit is taken off the comment. */
export function* sendEdit(client: ApolloClient, place: CommentPlace, edit: Edit) {
  const { content, stickerId = null, media } = edit;
  const [uploadedId] = yield* wait(uploadIds(media && [media]));
  const imageId = uploadedId ?? edit.imageId ?? null;
  const variables = { id: place.id, input: { content, stickerId, mediaContentId: imageId } };
  if (place.id === place.commentId) {
    yield* wait(mutate(UPDATE_COMMENT_BY_ID_MUTATION, variables, client));
    yield put(A.updateCommentSuccess({ postId: place.postId, id: place.id, imageId }));
  } else {
    yield* wait(mutate(UPDATE_CHILD_COMMENT_BY_ID_MUTATION, variables, client));
    yield put(A.updateChildCommentSuccess({ ...place, imageId }));
  }
  playBurstBubblesSound();
}

/** A comment that the server never had takes its edit along when it is sent again. */
function* editComment(client: ApolloClient, place: CommentPlace, edit: Edit) {
  const held = yield* heldComment(place);
  if (!held?.isUnsent) yield* sendEdit(client, place, edit);
}

export const updateComment = routine(
  A.updateCommentRequest,
  ({ postId, previewData }: UpdateComment, error) =>
    A.updateCommentFailure({ postId, id: previewData.id, status: toFailedStatus(error) }),
  (client, request) => {
    const { id } = request.previewData;
    return editComment(client, { postId: request.postId, id, commentId: id }, request);
  },
);

export const updateChildComment = routine(
  A.updateChildCommentRequest,
  ({ postId, commentId, previewData }: UpdateChildComment, error) =>
    A.updateChildCommentFailure({
      postId,
      commentId,
      id: previewData.id,
      status: toFailedStatus(error),
    }),
  (client, request) => {
    const { postId, commentId, previewData } = request;
    return editComment(client, { postId, id: previewData.id, commentId }, request);
  },
);

const countReplies =
  (commentId: number) =>
  ({ commentStore }: { commentStore: CommentState }) => {
    const held = commentStore.childCommentListJson[commentId] ?? [];
    const { prev, next } = commentStore.childCommentCountJson[commentId] ?? { prev: 0, next: 0 };
    return held.filter(({ isUnsent }) => !isUnsent).length + prev + next;
  };

export const deleteComment = routine(
  A.deleteCommentRequest,
  A.deleteCommentFailure,
  function* (client, { postId, id, commentId }) {
    const place = { postId, id, commentId };
    const held = yield* heldComment(place);
    if (held?.isUnsent) {
      if (held.status === COMMENT_STATUS.POSTING) throw new Error('The comment is still being sent');
      yield put(A.removeUnsentComment(place));
      return;
    }
    const isReply = id !== commentId;
    const mutation = isReply ? DELETE_CHILD_COMMENT_BY_ID_MUTATION : DELETE_COMMENT_BY_ID_MUTATION;
    yield* remove(mutate(mutation, { id }, client));
    const replies: number = isReply ? 0 : yield select(countReplies(id));
    yield put(A.deleteCommentSuccess({ ...place, replies }));
  },
);
