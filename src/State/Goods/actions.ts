import { createAction } from '@reduxjs/toolkit';

import type { MediaItem } from '@/Utils/mediaItem';

import type { FailedStatus } from '../failedComment';
import type { ListEntry } from '../keyedList';
import type { Callback } from '../routine';
import type { GoodsCommentDraft, GoodsCommentRecord } from './comments';
import type { GoodsDetailRecord } from './formatters';

type OfGoods = { goodsId: number };

/** `previewData` is the comment as it shows until the server has it. */
export type NewGoodsComment = OfGoods & {
  previewData: GoodsCommentRecord;
  content?: string;
  /** A picture that has just been picked. */
  image?: MediaItem | null;
  price?: number | null;
  currencyId?: number | null;
};
/** `imageId` is the picture that stays; without it and `image` the comment has none. */
export type EditedGoodsComment = NewGoodsComment & { imageId?: number | null };
type StoredPicture = { imageId?: number | null; mediaContent?: GoodsCommentRecord['mediaContent'] };

const on = <Payload = void>(name: string) => createAction<Payload>(`Goods/${name}`);

export const GoodsActions = {
  getGoodsByIdRequest: on<{ id: number } & Callback>('getGoodsByIdRequest'),
  getGoodsByIdSuccess: on<{ data: GoodsDetailRecord }>('getGoodsByIdSuccess'),
  getGoodsByIdFailure: on('getGoodsByIdFailure'),

  getRegionGoodsListRequest: on<
    { adId: number; offset?: number; q?: string; isRefresh?: boolean } & Callback
  >('getRegionGoodsListRequest'),
  getRegionGoodsListSuccess: on<{
    adId: number;
    offset?: number;
    count: number;
    goodsList: ListEntry[];
    goodsJson: Record<number, GoodsDetailRecord>;
  }>('getRegionGoodsListSuccess'),
  getRegionGoodsListFailure: on<{ adId: number }>('getRegionGoodsListFailure'),

  deleteGoodsRequest: on<{ id: number } & Callback>('deleteGoodsRequest'),
  deleteGoodsSuccess: on<{ id: number }>('deleteGoodsSuccess'),
  deleteGoodsFailure: on('deleteGoodsFailure'),

  getCommentForGoodsRequest: on<OfGoods & { offset?: number } & Callback>('getCommentForGoodsRequest'),
  getCommentForGoodsSuccess: on<OfGoods & { offset?: number; count: number; data: GoodsCommentRecord[] }>(
    'getCommentForGoodsSuccess',
  ),
  getCommentForGoodsFailure: on<OfGoods>('getCommentForGoodsFailure'),

  /* `tempId` is the id of the comment's preview. */
  createCommentForGoodsRequest: on<NewGoodsComment & Callback>('createCommentForGoodsRequest'),
  createCommentForGoodsSuccess: on<OfGoods & { tempId: number; id: number } & StoredPicture>(
    'createCommentForGoodsSuccess',
  ),
  createCommentForGoodsFailure: on<OfGoods & { tempId: number; status: FailedStatus }>(
    'createCommentForGoodsFailure',
  ),

  updateCommentRequest: on<EditedGoodsComment & Callback>('updateCommentRequest'),
  updateCommentSuccess: on<OfGoods & { commentId: number } & StoredPicture>('updateCommentSuccess'),
  updateCommentFailure: on<OfGoods & { commentId: number }>('updateCommentFailure'),

  deleteCommentRequest: on<OfGoods & { commentId: number } & Callback>('deleteCommentRequest'),
  deleteCommentSuccess: on<OfGoods & { commentId: number }>('deleteCommentSuccess'),
  deleteCommentFailure: on('deleteCommentFailure'),

  keepCommentDraft: on<OfGoods & { draft?: GoodsCommentDraft }>('keepCommentDraft'),
};
