import { createReducer, current } from '@reduxjs/toolkit';

import { keyedList, type ListEntry } from '../keyedList';
import { mergeRecords } from '../mergeRecords';
import { reviewLists, type ReviewEntry } from '../reviewLists';
import { StoreActions as A } from './actions';
import type { StoreRecord } from './formatters';

const initialState = {
  storeJson: {} as Record<number, StoreRecord>,
  /* By region. */
  storeListJson: {} as Record<number, ListEntry[]>,
  storeListLoading: {} as Record<number, boolean>,
  storeListTotal: {} as Record<number, number>,
  /* By store. */
  storeReviewListJson: {} as Record<number, ReviewEntry[]>,
  storeReviewLoadingJson: {} as Record<number, boolean>,
  storeReviewTotalNextJson: {} as Record<number, number>,
};
export type StoreState = typeof initialState;

const stores = keyedList<StoreState, ListEntry>({
  list: 'storeListJson',
  loading: 'storeListLoading',
  total: 'storeListTotal',
});
const reviews = reviewLists<StoreState>(
  {
    list: 'storeReviewListJson',
    loading: 'storeReviewLoadingJson',
    totalNext: 'storeReviewTotalNextJson',
  },
  ({ storeId }) => (storeId ? [storeId] : []),
);

export const StoreReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getStoreByIdSuccess, (state, { payload }) => {
      state.storeJson[payload.id] = payload.data;
    })

    .addCase(A.getStoreListRequest, (state, { payload }) => stores.request(state, payload.adId))
    .addCase(A.getStoreListSuccess, (state, { payload: { adId, offset, count, storeList, storeJson } }) => {
      state.storeJson = mergeRecords(current(state.storeJson), storeJson);
      stores.success(state, adId, { isFirst: !offset, data: storeList, total: count });
    })
    .addCase(A.getStoreListFailure, (state, { payload }) => stores.failure(state, payload.adId))

    .addCase(A.getStoreReviewListRequest, (state, { payload }) => reviews.request(state, payload.id))
    .addCase(A.getStoreReviewListSuccess, (state, { payload }) => {
      const { id, firstPage: isFirst, storeReviewList: data, totalNext: total } = payload;
      reviews.success(state, id, { isFirst, data, total });
    })
    .addCase(A.getStoreReviewListFailure, (state, { payload }) => reviews.failure(state, payload.id));
  reviews.followPosts(builder);
});
