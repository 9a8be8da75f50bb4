import { createReducer } from '@reduxjs/toolkit';

import { addLoadingFlags } from '../loadingFlags';
import { pagedList } from '../pagedList';
import { PersonalLocationActions as A } from './actions';
import type { PersonalLocationRecord } from './formatters';

const initialState = {
  /** The newest first. */
  personalLocationList: [] as PersonalLocationRecord[],
  personalLocationListLoading: false,
  /** True instead of the flag above while the first page is loading. */
  personalLocationListRefreshing: false,
  personalLocationTotal: 0,

  /** What the map has met so far. */
  mapPersonalLocations: [] as PersonalLocationRecord[],
  getMapPersonalLocationsLoading: false,

  creatingPersonalLocation: false,
  updatingPersonalLocation: false,
  deletingPersonalLocation: false,
};
type PersonalLocationState = typeof initialState;

const paged = pagedList<PersonalLocationState, PersonalLocationRecord>({
  list: 'personalLocationList',
  loading: 'personalLocationListLoading',
  refreshing: 'personalLocationListRefreshing',
  total: 'personalLocationTotal',
});

type Change = (places: PersonalLocationRecord[]) => PersonalLocationRecord[];
const changeBoth = (state: PersonalLocationState, change: Change) => {
  state.personalLocationList = change(state.personalLocationList);
  state.mapPersonalLocations = change(state.mapPersonalLocations);
};

/** Each place once: at the position where it first stood, with its newest data. */
const unite: Change = (places) => [...new Map(places.map((place) => [place.id, place])).values()];

export const PersonalLocationReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getPersonalLocationListRequest, (state, { payload }) =>
      paged.request(state, { isRefresh: !payload.offset }),
    )
    .addCase(A.getPersonalLocationListSuccess, (state, { payload: { offset, data, count: total } }) =>
      paged.success(state, { isFirst: !offset, data, total }),
    )
    .addCase(A.getPersonalLocationListFailure, (state) => paged.failure(state))

    .addCase(A.getMapPersonalLocationsSuccess, (state, { payload: { isRefresh, data } }) => {
      state.mapPersonalLocations = unite(isRefresh ? data : [...state.mapPersonalLocations, ...data]);
    })

    .addCase(A.createLocationSuccess, (state, { payload: { newPersonalLocation: place } }) => {
      // A page that came meanwhile may have brought and counted it.
      if (!state.personalLocationList.some(({ id }) => id === place.id)) state.personalLocationTotal += 1;
      changeBoth(state, (places) => unite([place, ...places]));
    })
    .addCase(A.updateLocationSuccess, (state, { payload: { targetPersonalLocation: changed } }) =>
      changeBoth(state, (places) => places.map((place) => (place.id === changed.id ? changed : place))),
    )
    .addCase(A.deleteLocationSuccess, (state, { payload: { personalLocationId } }) => {
      state.personalLocationTotal = Math.max(state.personalLocationTotal - 1, 0);
      changeBoth(state, (places) => places.filter(({ id }) => id !== personalLocationId));
    });
  addLoadingFlags(builder, {
    getMapPersonalLocationsLoading: A.getMapPersonalLocationsRequest,
    creatingPersonalLocation: A.createLocationRequest,
    updatingPersonalLocation: A.updateLocationRequest,
    deletingPersonalLocation: A.deleteLocationRequest,
  });
});

type Store = { personalLocation: PersonalLocationState };
const read =
  <Name extends keyof PersonalLocationState>(name: Name) =>
  ({ personalLocation }: Store) =>
    personalLocation[name];

export const PersonalLocationSelectors = {
  selectPersonalLocationList: read('personalLocationList'),
  selectPersonalLocationTotal: read('personalLocationTotal'),
  selectCreatingPersonalLocation: read('creatingPersonalLocation'),
  selectDeletingPersonalLocation: read('deletingPersonalLocation'),
  selectMapPersonalLocations: read('mapPersonalLocations'),
  selectMapPersonalLocationsLoading: read('getMapPersonalLocationsLoading'),
  selectPersonalLocation:
    (id: number) =>
    ({ personalLocation }: Store): PersonalLocationRecord | undefined =>
      [...personalLocation.personalLocationList, ...personalLocation.mapPersonalLocations].find(
        (place) => place.id === id,
      ),
};
