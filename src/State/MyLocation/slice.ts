/*
 * Keeps the visited places of each user under the user's id, as one list and one count per tab
 * plus a count of countries. A list answer replaces the whole record, while a counter answer
 * overwrites the counts and leaves the lists, so a count can differ from the length of its list.
 * Deleting a visit or a place takes cards out and lowers the counts by the same number. Users
 * without a record are read as one shared empty record.
 */
import { createReducer } from '@reduxjs/toolkit';

import { MY_MAP_TAB } from '@/Config/placeLists';

import { ContributeActions } from '../Contribute/actions';
import { addLoadingFlags } from '../loadingFlags';
import type { LocationCard } from '../Location/cards';
import { getKeyCountLocation, getPlaceKey } from '../Location/kinds';
import { MyLocationActions as A } from './actions';

/** Where somebody has been. The `id` of a card is the visit's. */
const noVisits = {
  all: [] as LocationCard[],
  where: [] as LocationCard[],
  drink: [] as LocationCard[],
  food: [] as LocationCard[],
  stay: [] as LocationCard[],
  spa: [] as LocationCard[],
  countAll: 0,
  countWhere: 0,
  countDrink: 0,
  countFood: 0,
  countStay: 0,
  countSpa: 0,
  countCountry: 0,
};
export type VisitedLocationSummary = typeof noVisits;

/**
 * The values double as names of the list fields, so a new tab needs its list and its count in
 * `noVisits`.
 */
const TABS = Object.values(MY_MAP_TAB);
const countOf = (tab: MY_MAP_TAB) => getKeyCountLocation(tab).keyCount;

const initialState = {
  loading: false,
  refreshing: false,
  deleting: false,
  loadingCounter: false,
  createMyLocationLoading: false,
  /** By user. */
  data: {} as Record<number, VisitedLocationSummary>,
};
type MyLocationState = typeof initialState;

const endRefresh = (state: MyLocationState) => {
  state.refreshing = false;
};

/**
 * Lowers a count by the number of cards removed instead of setting it to the length of the list,
 * as the counter may know of more visits than the list holds. With 3 cards, a count of 5 and one
 * match, 2 cards and a count of 4 remain. A card that lies in several tabs leaves each of them.
 */
const takeOut = (visits: VisitedLocationSummary | undefined, isGone: (card: LocationCard) => boolean) => {
  if (!visits) return;
  for (const tab of TABS) {
    const rest = visits[tab].filter((card) => !isGone(card));
    visits[countOf(tab)] -= visits[tab].length - rest.length;
    visits[tab] = rest;
  }
};

export const MyLocationReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getMyVisitedLocationsRequest, (state, { payload }) => {
      // A request that does not mention `refreshing`, such as the one after a visit was created,
      // sets this to false.
      state.refreshing = !!payload.refreshing;
    })
    .addCase(A.getMyVisitedLocationsSuccess, (state, { payload: { userId, data, countCountry } }) => {
      // A copy, because the loop assigns to it and `noVisits` also serves the selector and other
      // users.
      const visits = { ...noVisits, countCountry };
      for (const tab of TABS) {
        visits[tab] = data[tab].listLocation;
        visits[countOf(tab)] = data[tab].count;
      }
      state.data[userId] = visits;
      endRefresh(state);
    })
    .addCase(A.getMyVisitedLocationsFailure, endRefresh)

    .addCase(A.getMyVisitedLocationCounterSuccess, (state, { payload: { userId, data } }) => {
      // The lists stay: a map may be showing them.
      const visits = { ...(state.data[userId] ?? noVisits), countCountry: data.countCountry };
      // Here `data[tab]` is the number itself, not an object with `listLocation` and `count` as in
      // the list answer.
      for (const tab of TABS) visits[countOf(tab)] = data[tab];
      // For a user not seen before this stores counts with empty lists, and
      // `selectIsMyVisitedLocationKnown` turns true.
      state.data[userId] = visits;
    })

    .addCase(A.deleteMyVisitedLocationSuccess, (state, { payload: { userId, visitedLocationId } }) => {
      // Compares the visit's id, not the place's, so another visit to the same place stays.
      takeOut(state.data[userId], ({ id }) => id === visitedLocationId);
    })
    // When a place is deleted, its visits go too.
    .addCase(ContributeActions.deleteLocationSuccess, (state, { payload }) => {
      if (payload.adminProfile) return;
      // The type is compared along with the id, so that places of two kinds with the same id are
      // not mixed up.
      const isThere = (card: LocationCard) =>
        card.locationType === payload.locationType && getPlaceKey(card).id === payload.id;
      // Anybody may have been there, so the records of all users are searched.
      for (const visits of Object.values(state.data)) takeOut(visits, isThere);
    });
  // Keep this after the cases: the toolkit's builder refuses `addCase` once a matcher has been
  // added.
  addLoadingFlags(builder, {
    loading: A.getMyVisitedLocationsRequest,
    loadingCounter: A.getMyVisitedLocationCounterRequest,
    deleting: A.deleteMyVisitedLocationRequest,
    createMyLocationLoading: A.createMyLocationRequest,
  });
});

type Store = { myLocation: MyLocationState };

export const MyLocationSelectors = {
  // Without an id, key 0 is looked up, which ends at `noVisits` unless a record has that key. That
  // is the same object on each call, so a missing user does not make subscribers render again.
  selectMyVisitedLocationByUserId:
    (userId?: number | null) =>
    ({ myLocation }: Store) =>
      myLocation.data[userId ?? 0] ?? noVisits,
  /** False until the service has told of that user's visits. */
  selectIsMyVisitedLocationKnown:
    (userId: number) =>
    ({ myLocation }: Store) =>
      !!myLocation.data[userId],
  selectMyVisitedLocationRefreshing: ({ myLocation }: Store) => myLocation.refreshing,
  selectMyVisitedLocationDeleting: ({ myLocation }: Store) => myLocation.deleting,
  selectMyVisitedLocationLoadingCounter: ({ myLocation }: Store) => myLocation.loadingCounter,
};
