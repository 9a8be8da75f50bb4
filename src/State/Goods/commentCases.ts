import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { COMMENT_STATUS } from '@/Config/community';

import { BlockActions } from '../Block/actions';
import { keyedList } from '../keyedList';
import { GoodsActions as A } from './actions';
import type { GoodsCommentRecord } from './comments';
import { findUnsent, type GoodsState } from './state';

const { POSTED, POSTING, UPDATING } = COMMENT_STATUS;

const comments = keyedList<GoodsState, GoodsCommentRecord>({
  list: 'commentListJson',
  loading: 'commentLoadingJson',
  total: 'commentTotalJson',
});

const listOf = (state: GoodsState, goodsId: number) => state.commentListJson[goodsId] ?? [];

/** The server's newest page, in which what the user is sending or could not send keeps its place. */
const renew = (held: GoodsCommentRecord[], page: GoodsCommentRecord[]) => {
  const edits = new Map(held.filter(({ status }) => status === UPDATING).map((edit) => [edit.id, edit]));
  return [
    ...held.filter(({ isUnsent }) => isUnsent),
    ...page.map((comment) => edits.get(comment.id) ?? comment),
  ];
};

const replace = (state: GoodsState, goodsId: number, comment: GoodsCommentRecord) => {
  state.commentListJson[goodsId] = listOf(state, goodsId).map((held) =>
    held.id === comment.id ? comment : held,
  );
};

const change = (state: GoodsState, goodsId: number, id: number, changes: Partial<GoodsCommentRecord>) => {
  const comment = listOf(state, goodsId).find((held) => held.id === id);
  if (comment) Object.assign(comment, changes);
};

export const addCommentCases = (builder: ActionReducerMapBuilder<GoodsState>) =>
  builder
    .addCase(A.getCommentForGoodsRequest, (state, { payload }) => comments.request(state, payload.goodsId))
    .addCase(A.getCommentForGoodsSuccess, (state, { payload: { goodsId, offset, count: total, data } }) => {
      const page = offset ? { data } : { isFirst: true, data: renew(listOf(state, goodsId), data) };
      comments.success(state, goodsId, { ...page, total });
    })
    .addCase(A.getCommentForGoodsFailure, (state, { payload }) => comments.failure(state, payload.goodsId))

    .addCase(A.createCommentForGoodsRequest, (state, { payload: { goodsId, previewData, image } }) => {
      const preview = { ...previewData, status: POSTING, isUnsent: true, media: image };
      const list = listOf(state, goodsId);
      // One that failed is sent again from its place.
      if (list.some(({ id }) => id === preview.id)) replace(state, goodsId, preview);
      else if (previewData.status === POSTING) state.commentListJson[goodsId] = [preview, ...list];
    })
    .addCase(A.createCommentForGoodsSuccess, (state, { payload }) => {
      const { goodsId, id, tempId, imageId: pictureId, mediaContent } = payload;
      const list = listOf(state, goodsId);
      if (list.some((comment) => comment.id === id)) {
        // A page that came meanwhile has brought and counted it.
        state.commentListJson[goodsId] = list.filter((comment) => comment.id !== tempId);
        return;
      }
      const sent = { id, pictureId, mediaContent, status: POSTED, isUnsent: false, media: undefined };
      change(state, goodsId, tempId, sent);
      state.commentTotalJson[goodsId] = (state.commentTotalJson[goodsId] ?? 0) + 1;
    })
    .addCase(A.createCommentForGoodsFailure, (state, { payload: { goodsId, tempId, status } }) =>
      change(state, goodsId, tempId, { status }),
    )

    .addCase(A.updateCommentRequest, (state, { payload: { goodsId, previewData } }) => {
      const former = listOf(state, goodsId).find(({ id }) => id === previewData.id);
      if (former && !former.isUnsent) replace(state, goodsId, { ...previewData, status: UPDATING, former });
    })
    .addCase(A.updateCommentSuccess, (state, { payload }) => {
      const { goodsId, commentId, imageId: pictureId, mediaContent } = payload;
      const comment = listOf(state, goodsId).find(({ id }) => id === commentId);
      if (!comment) return;
      if (comment.pictureId !== pictureId) comment.mediaContent = mediaContent;
      Object.assign(comment, { pictureId, status: POSTED, former: undefined });
    })
    .addCase(A.updateCommentFailure, (state, { payload: { goodsId, commentId } }) => {
      const former = listOf(state, goodsId).find(({ id }) => id === commentId)?.former;
      if (former) replace(state, goodsId, former);
    })

    .addCase(A.deleteCommentSuccess, (state, { payload: { goodsId, commentId } }) => {
      // What the server never had is in no total.
      if (!findUnsent(state, { goodsId, commentId })) comments.remove(state, commentId);
      else state.commentListJson[goodsId] = listOf(state, goodsId).filter(({ id }) => id !== commentId);
    })

    .addCase(BlockActions.blockUserSuccess, (state, { payload: { targetUserId, useUnblockAPI } }) => {
      if (useUnblockAPI) return;
      for (const { id, creatorId } of Object.values(state.commentListJson).flat())
        if (creatorId === Number(targetUserId)) comments.remove(state, id);
    })

    .addCase(A.keepCommentDraft, (state, { payload: { goodsId, draft } }) => {
      if (draft) state.commentDraftJson[goodsId] = draft;
      else delete state.commentDraftJson[goodsId];
    });
