import { createReducer } from '@reduxjs/toolkit';

import { keyedList, noEntries, type ListEntry } from '../keyedList';
import { SpaActions as A } from './actions';

/* All by region; the places themselves stand in the store of places. */
const initialState = {
  spaListJson: {} as Record<number, ListEntry[]>,
  spaListLoading: {} as Record<number, boolean>,
  spaListTotal: {} as Record<number, number>,
};
type SpaState = typeof initialState;

const spas = keyedList<SpaState, ListEntry>({
  list: 'spaListJson',
  loading: 'spaListLoading',
  total: 'spaListTotal',
});

export const SpaReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(A.getSpaListRequest, (state, { payload }) => spas.request(state, payload.adId))
    .addCase(A.getSpaListSuccess, (state, { payload: { adId, offset, spaList, count } }) =>
      spas.success(state, adId, { isFirst: !offset, data: spaList, total: count }),
    )
    .addCase(A.getSpaListFailure, (state, { payload }) => spas.failure(state, payload.adId)),
);

type Store = { spa: SpaState };

export const SpaSelectors = {
  selectSpaList:
    (adId: number) =>
    ({ spa }: Store): readonly ListEntry[] =>
      spa.spaListJson[adId] ?? noEntries,
  selectSpaLoading:
    (adId: number) =>
    ({ spa }: Store) =>
      spa.spaListLoading[adId] ?? false,
  selectSpaTotal:
    (adId: number) =>
    ({ spa }: Store) =>
      spa.spaListTotal[adId] ?? 0,
};
