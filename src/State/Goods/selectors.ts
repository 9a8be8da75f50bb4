import { COMMENT_STATUS } from '@/Config/community';

import { noEntries, type ListEntry } from '../keyedList';
import type { GoodsCommentRecord } from './comments';
import type { GoodsDetailRecord } from './formatters';
import type { GoodsState } from './state';

type Store = { goods: GoodsState };

const selectCommentList =
  (goodsId: number) =>
  ({ goods }: Store): readonly GoodsCommentRecord[] =>
    goods.commentListJson[goodsId] ?? noEntries;

const UNDERWAY: string[] = [COMMENT_STATUS.POSTING, COMMENT_STATUS.UPDATING];

export const GoodsSelectors = {
  /** Missing until it has been fetched. */
  selectGoodsById:
    (id: number) =>
    ({ goods }: Store): GoodsDetailRecord | undefined =>
      goods.goodsDetailJson[id],

  selectGoodsList:
    (adId: number) =>
    ({ goods }: Store): readonly ListEntry[] =>
      goods.goodsListJson[adId] ?? noEntries,
  selectGoodsLoading:
    (adId: number) =>
    ({ goods }: Store) =>
      goods.goodsListLoading[adId] ?? false,
  selectGoodsTotal:
    (adId: number) =>
    ({ goods }: Store) =>
      goods.goodsListTotal[adId] ?? 0,

  selectCommentList,
  selectCommentTotal:
    (goodsId: number) =>
    ({ goods }: Store) =>
      goods.commentTotalJson[goodsId] ?? 0,
  selectCommentLoading:
    (goodsId: number) =>
    ({ goods }: Store) =>
      goods.commentLoadingJson[goodsId] ?? false,
  /** Whether a comment of the goods is being sent or changed. */
  selectCreateCommentLoading: (goodsId: number) => (store: Store) =>
    selectCommentList(goodsId)(store).some(({ status }) => UNDERWAY.includes(status)),
  selectCommentDraft:
    (goodsId: number) =>
    ({ goods }: Store) =>
      goods.commentDraftJson[goodsId],
  selectDeleteCommentLoading: ({ goods }: Store) => goods.deleteCommentLoading,
};
