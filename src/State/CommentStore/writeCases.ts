import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { COMMENT_STATUS } from '@/Config/community';

import type { FailedStatus } from '../failedComment';
import { CommentStoreActions as A, type CommentPlace, type UpdateComment } from './actions';
import type { CommentRecord } from './records';
import {
  addUnsentComment,
  changeComment,
  findComment,
  isBy,
  removeComment,
  type CommentState,
} from './state';

const { FAILURE, POSTED, POSTING } = COMMENT_STATUS;
const SENT = { status: POSTED, isUnsent: false, isNew: true, media: undefined };

const setBusy = (state: CommentState, postId: number, isBusy: boolean) => {
  state.createCommentLoading[postId] = isBusy;
};

/** Replies written under a comment while it was being sent move along to its new id. */
const moveReplies = ({ childCommentListJson: lists }: CommentState, tempId: number, commentId: number) => {
  const replies = lists[tempId];
  if (!replies) return;
  delete lists[tempId];
  lists[commentId] = replies.map((reply) => ({ ...reply, commentId }));
};

/** Shows the edited comment. One that was never sent takes the change along when it is sent again. */
const showEdit = (state: CommentState, place: CommentPlace, edit: UpdateComment) => {
  const { previewData, imageId, stickerId, media } = edit;
  const comment = findComment(state, place);
  if (!comment?.isUnsent) setBusy(state, place.postId, true);
  if (!comment || (comment.isUnsent && comment.status === POSTING)) return;
  Object.assign(comment, previewData, {
    stickerId: stickerId ?? undefined,
    imageId: imageId ?? undefined,
    media: media ?? (imageId ? previewData.media : undefined),
    status: comment.isUnsent ? FAILURE : previewData.status,
  });
};

const settleEdit = (state: CommentState, place: CommentPlace, imageId?: number | null) => {
  setBusy(state, place.postId, false);
  changeComment(state, place, { status: POSTED, imageId: imageId ?? undefined, media: undefined });
};

const fail = (state: CommentState, place: CommentPlace, status: FailedStatus) => {
  setBusy(state, place.postId, false);
  changeComment(state, place, { status });
};

const send = (state: CommentState, place: CommentPlace, preview: CommentRecord, isRetry = false) => {
  // It may have been found at the service just before the press.
  if (isRetry && !findComment(state, place)) return;
  setBusy(state, place.postId, true);
  if (isRetry) changeComment(state, place, { status: POSTING });
  else addUnsentComment(state, place.postId, { ...preview, commentId: place.commentId });
};

type Sent = Pick<CommentRecord, 'id' | 'commentId' | 'imageId'> & { found?: CommentRecord };

const settle = (state: CommentState, { postId, ...place }: CommentPlace, sent: Sent) => {
  const { id, commentId, imageId, found } = sent;
  setBusy(state, postId, false);
  // One that the user has removed here, and that the service has all the same, stands behind the others.
  if (found && !findComment(state, { postId, ...place }))
    addUnsentComment(state, postId, { ...found, ...place });
  // A page that was read meanwhile may have brought it already.
  removeComment(state, { postId, id, commentId });
  changeComment(state, { postId, ...place }, { ...found, ...SENT, id, commentId, imageId });
};

const addCreateCases = (builder: ActionReducerMapBuilder<CommentState>) =>
  builder
    .addCase(A.createCommentRequest, (state, { payload: { postId, previewData, isRetry } }) => {
      send(state, { postId, id: previewData.id, commentId: previewData.id }, previewData, isRetry);
    })
    .addCase(A.createCommentSuccess, (state, { payload }) => {
      const { postId, id, tempId } = payload;
      settle(state, { postId, id: tempId, commentId: tempId }, { ...payload, commentId: id });
      moveReplies(state, tempId, id);
    })
    .addCase(A.createCommentFailure, (state, { payload: { postId, tempId, status } }) =>
      fail(state, { postId, id: tempId, commentId: tempId }, status),
    )

    .addCase(A.createChildCommentRequest, (state, { payload }) => {
      const { postId, commentId, previewData, isRetry } = payload;
      if (commentId) send(state, { postId, id: previewData.id, commentId }, previewData, isRetry);
    })
    .addCase(A.createChildCommentSuccess, (state, { payload }) => {
      const { postId, commentId, tempId } = payload;
      settle(state, { postId, id: tempId, commentId }, payload);
    })
    .addCase(A.createChildCommentFailure, (state, { payload }) =>
      fail(state, { ...payload, id: payload.tempId }, payload.status),
    );

const addEditCases = (builder: ActionReducerMapBuilder<CommentState>) =>
  builder
    .addCase(A.updateCommentRequest, (state, { payload }) => {
      const { id } = payload.previewData;
      showEdit(state, { postId: payload.postId, id, commentId: id }, payload);
    })
    .addCase(A.updateCommentSuccess, (state, { payload: { postId, id, imageId } }) =>
      settleEdit(state, { postId, id, commentId: id }, imageId),
    )
    .addCase(A.updateCommentFailure, (state, { payload: { postId, id, status } }) =>
      fail(state, { postId, id, commentId: id }, status),
    )
    .addCase(A.updateChildCommentRequest, (state, { payload }) => {
      const { postId, commentId, previewData } = payload;
      showEdit(state, { postId, id: previewData.id, commentId }, payload);
    })
    .addCase(A.updateChildCommentSuccess, (state, { payload }) => settleEdit(state, payload, payload.imageId))
    .addCase(A.updateChildCommentFailure, (state, { payload }) => fail(state, payload, payload.status));

/** What the user sends, changes and deletes. */
export const addWriteCases = (builder: ActionReducerMapBuilder<CommentState>) => {
  addCreateCases(builder);
  addEditCases(builder);
  builder.addCase(A.deleteCommentSuccess, (state, { payload }) => removeComment(state, payload));
  builder.addCase(A.removeUnsentComment, (state, { payload }) => removeComment(state, payload));
  builder.addCase(A.removeCommentsOf, (state, { payload: userId }) => {
    for (const lists of [state.commentListJson, state.childCommentListJson])
      for (const [key, list] of Object.entries(lists))
        lists[Number(key)] = list.filter((comment) => !isBy(userId)(comment));
  });
};
