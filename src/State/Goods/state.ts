import type { ListEntry } from '../keyedList';
import type { GoodsCommentDraft, GoodsCommentRecord } from './comments';
import type { GoodsDetailRecord } from './formatters';

export const initialState = {
  getGoodsByIdLoading: false,
  goodsDetailJson: {} as Record<number, GoodsDetailRecord>,
  deleteGoodsLoading: false,

  /* By region. */
  goodsListJson: {} as Record<number, ListEntry[]>,
  goodsListLoading: {} as Record<number, boolean>,
  goodsListRefreshing: {} as Record<number, boolean>,
  goodsListTotal: {} as Record<number, number>,

  /* By goods; the newest first. */
  commentListJson: {} as Record<number, GoodsCommentRecord[]>,
  commentLoadingJson: {} as Record<number, boolean>,
  commentTotalJson: {} as Record<number, number>,
  deleteCommentLoading: false,
  commentDraftJson: {} as Record<number, GoodsCommentDraft | undefined>,
};
export type GoodsState = typeof initialState;

/** The comment, if the server has never had it. */
export const findUnsent = (
  { commentListJson }: GoodsState,
  { goodsId, commentId }: { goodsId: number; commentId: number },
) => commentListJson[goodsId]?.find(({ id, isUnsent }) => id === commentId && isUnsent);
