import { createReducer, current } from '@reduxjs/toolkit';

import { TRANSPORT_TYPE } from '@/Config/transport';

import { HomeMapRegionActions } from '../HomeMapRegion/actions';
import { keyedList, type ListEntry } from '../keyedList';
import { mergeRecords } from '../mergeRecords';
import { reviewLists, type ReviewEntry } from '../reviewLists';
import { TransportActions as A } from './actions';
import type { TransportRecord } from './formatters';

const initialState = {
  transportJson: {} as Record<number, TransportRecord>,
  /* By region and kind. */
  transportListJson: {} as Record<string, ListEntry[]>,
  transportListLoading: {} as Record<string, boolean>,
  transportListRefreshing: {} as Record<string, boolean>,
  transportListTotal: {} as Record<string, number>,
  /* By transport. */
  transportReviewListJson: {} as Record<number, ReviewEntry[]>,
  transportReviewLoadingJson: {} as Record<number, boolean>,
  transportReviewTotalNextJson: {} as Record<number, number>,
};
export type TransportState = typeof initialState;

type OfList = { adId: number; type?: TRANSPORT_TYPE };
/** Under which name the tables hold a region's list of one kind. */
export const getListKey = ({ adId, type = TRANSPORT_TYPE.ALL }: OfList) => `${adId} ${type}`;

const transports = keyedList<TransportState, ListEntry>({
  list: 'transportListJson',
  loading: 'transportListLoading',
  refreshing: 'transportListRefreshing',
  total: 'transportListTotal',
});
const reviews = reviewLists<TransportState>(
  {
    list: 'transportReviewListJson',
    loading: 'transportReviewLoadingJson',
    totalNext: 'transportReviewTotalNextJson',
  },
  ({ transportId }) => (transportId ? [transportId] : []),
);

const keepTransports = (state: TransportState, records: Record<number, TransportRecord>) => {
  state.transportJson = mergeRecords(current(state.transportJson), records);
};

export const TransportReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getTransportByIdSuccess, (state, { payload }) => {
      state.transportJson[payload.id] = payload.data;
    })

    .addCase(A.getTransportListRequest, (state, { payload }) =>
      transports.request(state, getListKey(payload), { isRefresh: !payload.offset }),
    )
    .addCase(A.getTransportListSuccess, (state, { payload }) => {
      const { offset, count: total, transportList: data, transportJson } = payload;
      keepTransports(state, transportJson);
      transports.success(state, getListKey(payload), { isFirst: !offset, data, total });
    })
    .addCase(A.getTransportListFailure, (state, { payload }) =>
      transports.failure(state, getListKey(payload)),
    )
    .addCase(HomeMapRegionActions.getRegionDataByAdCodeSuccess, (state, { payload: { adId, data } }) => {
      keepTransports(state, data.transportJson);
      state.transportListJson[getListKey({ adId })] = data.transport;
    })

    .addCase(A.getTransportReviewListRequest, (state, { payload }) => reviews.request(state, payload.id))
    .addCase(A.getTransportReviewListSuccess, (state, { payload }) => {
      const { id, firstPage: isFirst, transportReviewList: data, totalNext: total } = payload;
      reviews.success(state, id, { isFirst, data, total });
    })
    .addCase(A.getTransportReviewListFailure, (state, { payload }) => reviews.failure(state, payload.id));
  reviews.followPosts(builder);
});
