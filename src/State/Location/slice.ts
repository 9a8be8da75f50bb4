/*
 * Holds the lists around the choice of a place: its tabs, a search, suggestions and reviews. The
 * rules of each list come from shared helpers that are told the names of the state's fields, while
 * the reducer turns payloads into their arguments. Requests, answers and failures for reviews are
 * filed under getReviewKey, so that an answer meets the list its request was made for. Only the
 * suggestions are named for storage.
 */
import { createReducer, type ActionReducerMapBuilder } from '@reduxjs/toolkit';

import type { LOCATION_TAB } from '@/Config/placeLists';
import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import { LOCATION_PERSIST_KEY } from '@/Config/storageKeys';

import { keepRecentOfEach } from '../boundedStorage';
import { keyedList, type ListEntry } from '../keyedList';
import { addLoadingFlags } from '../loadingFlags';
import { pagedList } from '../pagedList';
import { persistSlice } from '../persistence';
import { reviewLists, type ReviewEntry } from '../reviewLists';
import { LocationActions as A } from './actions';
import { getPlaceKey } from './kinds';
import type { LocationListEntry, LocationSearchItem } from './records';
import { getReviewKey } from './reviews';

/**
 * Records typed as Partial gain an entry only when a tab is used, which is why the selectors
 * supply false or 0 for a missing one.
 */
const initialState = {
  /* The choice of a place, by its tabs. */
  data: { ALL: [], VISITED: [], SAVED: [] } as Record<LOCATION_TAB, LocationListEntry[]>,
  loading: {} as Partial<Record<LOCATION_TAB, boolean>>,
  refreshing: {} as Partial<Record<LOCATION_TAB, boolean>>,
  count: {} as Partial<Record<LOCATION_TAB, number>>,

  locationSearch: [] as LocationSearchItem[],
  loadingLocationSearch: false,
  totalLocationSearch: 0,
  /** Two kinds of search fill that list: this is the one that was made last. */
  locationSearchType: '',

  /** Places of the same kind as another one, by kind and the other's id. */
  topSuggestionLocationJson: { WHERE: {}, FOOD: {}, DRINK: {}, STAY: {}, SPA: {} } as Record<
    MAIN_LOCATION_TYPE,
    Record<string, ListEntry[]>
  >,
  topSuggestionLocationLoading: false,

  /* By place, and whether the writers were there. */
  locationReviewJson: {} as Record<string, ReviewEntry[]>,
  locationReviewLoadingJson: {} as Record<string, boolean>,
  locationReviewTotalNextJson: {} as Record<string, number>,
};
/**
 * Derived from the initial value: a new field is added there alone, and the casts give the empty
 * objects and arrays their types.
 */
export type LocationState = typeof initialState;
type Builder = ActionReducerMapBuilder<LocationState>;

/** How many are stored for each kind of place. */
const MAX_STORED_SUGGESTIONS = 30;

/**
 * All four fields are records by tab, so each call of the helper names the tab as its key.
 */
const tabs = keyedList<LocationState, LocationListEntry>({
  list: 'data',
  loading: 'loading',
  refreshing: 'refreshing',
  total: 'count',
});

/**
 * One list with one total and no key: the guard in addSearchCases decides which answers may enter
 * it.
 */
const searched = pagedList<LocationState, LocationSearchItem>({
  list: 'locationSearch',
  total: 'totalLocationSearch',
});
/**
 * Both searches write to the same list. If getLocationSearchRequest is followed by
 * searchTavuroLocationRequest, locationSearchType holds the second type, and an answer of the
 * first kind that comes late is dropped.
 */
const addSearchCases = (builder: Builder) => {
  for (const [request, success] of [
    [A.getLocationSearchRequest, A.getLocationSearchSuccess],
    [A.searchTavuroLocationRequest, A.searchTavuroLocationSuccess],
  ] as const)
    builder
      .addCase(request, (state) => {
        // Noted at the request, so that it is set before the answer is checked against it.
        state.locationSearchType = request.type;
      })
      .addCase(success, (state, { payload: { offset, data, count: total } }) => {
        // An offset of 0, or none, marks the first page; with an offset of 20, isFirst is false.
        if (state.locationSearchType === request.type)
          searched.success(state, { isFirst: !offset, data, total });
      });
};

/**
 * The function tells in which lists a review belongs. One without a check-in gives one key; one
 * with hasCheckIn gives two, since the unfiltered list of the place holds it as well.
 */
const reviews = reviewLists<LocationState>(
  {
    list: 'locationReviewJson',
    loading: 'locationReviewLoadingJson',
    totalNext: 'locationReviewTotalNextJson',
  },
  (about) => {
    const { id: locationId, locationType } = getPlaceKey(about);
    // Reviews of stores and transports name no place.
    if (!locationId) return [];
    const ofPlace = { locationId, locationType };
    return [
      getReviewKey(ofPlace),
      ...(about.hasCheckIn ? [getReviewKey({ ...ofPlace, hasCheckIn: true })] : []),
    ];
  },
);

const locations = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getLocationRequest, (state, { payload: { type, refreshing } }) =>
      tabs.request(state, type, { isRefresh: refreshing }),
    )
    .addCase(A.getLocationSuccess, (state, { payload: { type, offset, locationList, count } }) =>
      tabs.success(state, type, { isFirst: !offset, data: locationList, total: count }),
    )
    .addCase(A.getLocationFailure, (state, { payload }) => tabs.failure(state, payload.type))

    .addCase(A.getTopSuggestionLocationSuccess, (state, { payload: { type, id, data } }) => {
      // A table that was stored by an older version may lack a kind.
      (state.topSuggestionLocationJson[type] ??= {})[id] = data.locationList;
    })

    .addCase(A.getLocationReviewsRequest, (state, { payload }) =>
      reviews.request(state, getReviewKey(payload)),
    )
    .addCase(A.getLocationReviewsSuccess, (state, { payload }) => {
      // The answer says itself whether it is the first page, unlike the tabs and the search, where
      // that follows from the offset.
      const { firstPage: isFirst, data, totalNext: total } = payload;
      reviews.success(state, getReviewKey(payload), { isFirst, data, total });
    })
    .addCase(A.getLocationReviewsFailure, (state, { payload }) =>
      reviews.failure(state, getReviewKey(payload)),
    );
  // These cases use addCase, which the builder refuses once a matcher has been added, so they must
  // stay ahead of any step that adds matchers.
  addSearchCases(builder);
  reviews.followPosts(builder);
  addLoadingFlags(builder, {
    loadingLocationSearch: [A.getLocationSearchRequest, A.searchTavuroLocationRequest],
    topSuggestionLocationLoading: A.getTopSuggestionLocationRequest,
  });
});

/**
 * The bound works on each kind by itself, so many suggestions for FOOD push out none for STAY.
 */
export const LocationReducer = persistSlice(LOCATION_PERSIST_KEY, ['topSuggestionLocationJson'], locations, {
  topSuggestionLocationJson: keepRecentOfEach(MAX_STORED_SUGGESTIONS),
});
