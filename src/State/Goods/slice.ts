import { createReducer, current } from '@reduxjs/toolkit';

import { GOODS_PERSIST_KEY } from '@/Config/storageKeys';

import { keepDrafts } from '../boundedStorage';
import { ContributeActions } from '../Contribute/actions';
import { keepUnsent } from '../failedComment';
import { keyedList, type ListEntry } from '../keyedList';
import { addLoadingFlags } from '../loadingFlags';
import { mergeRecords } from '../mergeRecords';
import { persistSlice } from '../persistence';
import { GoodsActions as A } from './actions';
import { addCommentCases } from './commentCases';
import { initialState, type GoodsState } from './state';

const goods = keyedList<GoodsState, ListEntry>({
  list: 'goodsListJson',
  loading: 'goodsListLoading',
  refreshing: 'goodsListRefreshing',
  total: 'goodsListTotal',
});

const reducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getGoodsByIdSuccess, (state, { payload: { data } }) => {
      state.goodsDetailJson[data.id] = data;
    })
    // Its screen is open below the form.
    .addCase(ContributeActions.updateContributeItemSuccess, (state, { payload: { data } }) => {
      state.goodsDetailJson[data.id] = data;
    })

    .addCase(A.getRegionGoodsListRequest, (state, { payload: { adId, isRefresh } }) =>
      goods.request(state, adId, { isRefresh }),
    )
    .addCase(A.getRegionGoodsListSuccess, (state, { payload }) => {
      const { adId, offset, count: total, goodsList: data, goodsJson } = payload;
      state.goodsDetailJson = mergeRecords(current(state.goodsDetailJson), goodsJson);
      goods.success(state, adId, { isFirst: !offset, data, total });
    })
    .addCase(A.getRegionGoodsListFailure, (state, { payload }) => goods.failure(state, payload.adId))
    .addCase(A.deleteGoodsSuccess, (state, { payload: { id } }) => {
      goods.remove(state, id);
      delete state.commentListJson[id];
    });
  addCommentCases(builder);
  addLoadingFlags(builder, {
    getGoodsByIdLoading: A.getGoodsByIdRequest,
    deleteGoodsLoading: A.deleteGoodsRequest,
    deleteCommentLoading: A.deleteCommentRequest,
  });
});

export const GoodsReducer = persistSlice(
  GOODS_PERSIST_KEY,
  ['commentDraftJson', 'commentListJson'],
  reducer,
  {
    commentDraftJson: keepDrafts(),
    commentListJson: keepUnsent,
  },
);
