import { createReducer, createSelector, type ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { DEFAULT_TASK_HOUR, MAX_LOCATION_BY_DAY } from '@/Config/plans';

import { keyedList, noEntries } from '../keyedList';
import { addLoadingFlags } from '../loadingFlags';
import { CreatePlanActions as A, type PlanFormOwner, type PlanPlaceKey, type RowChange } from './actions';
import type { LocationAddedJson, LocationAddedList, PlanLocationRow } from './records';
import {
  formatLocationAddedListFromServer,
  formatLocationFromLocationAddedJson,
  getAddedLocationJsonFromLocationList,
  isSamePlace,
  readTotalDay,
  sortLocationAddedByHour,
} from './rows';

const initialState = {
  owner: null as PlanFormOwner | null,
  createPlanLoading: false,
  /**
   * Forms keep rows of their own, so the numbers in their ids go on when the slice begins anew. They begin with the
   * time: a form may hold rows from before the last start.
   */
  lastRow: Date.now(),

  totalDay: 1,
  locationAddedList: [] as LocationAddedList,
  /** What the choice of places works on until it is confirmed. */
  locationAddedTempJson: {} as LocationAddedJson,

  /* The choice of places. */
  selectedDay: 0,
  textSearch: '',
  /** Whether it searches the saved places only. */
  isBookmark: false,
  /* Its search results, by kind. */
  searchJson: {} as Partial<Record<PlanPlaceKey, PlanLocationRow[]>>,
  searchLoading: {} as Partial<Record<PlanPlaceKey, boolean>>,
  searchTotal: {} as Partial<Record<PlanPlaceKey, number>>,
};
type CreatePlanState = typeof initialState;
type Builder = ActionReducerMapBuilder<CreatePlanState>;

const anew = ({ createPlanLoading, lastRow }: CreatePlanState, owner: PlanFormOwner | null = null) => ({
  ...initialState,
  createPlanLoading,
  lastRow,
  owner,
});

const results = keyedList<CreatePlanState, PlanLocationRow>({
  list: 'searchJson',
  loading: 'searchLoading',
  total: 'searchTotal',
});

const changeRow = ({ item, locationAddedItem }: RowChange, change: Partial<PlanLocationRow>) =>
  locationAddedItem.map((row) =>
    !row.isMilestone && row.listId === item.listId ? { ...row, ...change } : row,
  );

const addFormCases = (builder: Builder) =>
  builder
    .addCase(A.setOwner, (state, { payload: { routeKey, planId } }) =>
      state.owner?.routeKey === routeKey ? state : anew(state, { routeKey, planId }),
    )
    .addCase(A.resetStore, (state, { payload }) =>
      state.owner?.routeKey === payload.routeKey ? anew(state) : state,
    )
    .addCase(A.setTotalDay, (state, { payload }) => {
      state.totalDay = readTotalDay(payload);
      const days = getAddedLocationJsonFromLocationList(state.locationAddedList);
      state.locationAddedList = formatLocationFromLocationAddedJson(days, state.totalDay);
    })
    .addCase(A.setLocationAddedList, (state, { payload }) => {
      state.locationAddedList = payload;
    })
    .addCase(A.removeAddedLocation, (state, { payload }) => {
      state.locationAddedList = state.locationAddedList.filter(({ listId }) => listId !== payload.listId);
    })
    .addCase(A.updateNote, (state, { payload }) => {
      state.locationAddedList = changeRow(payload, { note: payload.content });
    })
    .addCase(A.updateHour, (state, { payload }) => {
      state.locationAddedList = changeRow(payload, { hour: payload.hour });
    })
    .addCase(A.setDataForUpdatePlan, (state, { payload: { id, tasks, totalDay } }) => {
      if (state.owner?.planId !== id) return;
      state.totalDay = readTotalDay(totalDay);
      if (tasks?.length) state.locationAddedList = formatLocationAddedListFromServer(tasks, totalDay);
    });

const addChoiceCases = (builder: Builder) =>
  builder
    .addCase(A.assignSelectedLocationToTempLocation, (state) => {
      state.locationAddedTempJson = getAddedLocationJsonFromLocationList(state.locationAddedList);
    })
    .addCase(A.assignTempLocationToSelectedLocation, (state) => {
      const { locationAddedTempJson, totalDay } = state;
      state.locationAddedList = formatLocationFromLocationAddedJson(locationAddedTempJson, totalDay);
    })
    .addCase(A.resetAddLocationInfo, (state) => {
      const { totalDay, locationAddedList, locationAddedTempJson } = state;
      return { ...anew(state, state.owner), totalDay, locationAddedList, locationAddedTempJson };
    })
    .addCase(A.setSelectedDay, (state, { payload }) => {
      state.selectedDay = payload;
    })
    .addCase(A.addTempLocation, (state, { payload: place }) => {
      const { selectedDay: milestone, locationAddedTempJson: days } = state;
      const rows = (days[milestone] ??= []);
      // Two quick presses come before the screen can refuse the second.
      if (rows.length >= MAX_LOCATION_BY_DAY || rows.some((row) => isSamePlace(row, place))) return;
      state.lastRow += 1;
      const listId = `${place.locationType}_${place.id}_${state.lastRow}`;
      rows.push({ ...place, listId, milestone, hour: DEFAULT_TASK_HOUR });
    })
    .addCase(A.removeTempLocation, (state, { payload: place }) => {
      const { selectedDay, locationAddedTempJson: days } = state;
      days[selectedDay] = (days[selectedDay] ?? []).filter((row) => !isSamePlace(row, place));
    })
    .addCase(A.toggleIsBookmark, (state) => {
      state.isBookmark = !state.isBookmark;
    })
    .addCase(A.setTextSearch, (state, { payload }) => {
      state.textSearch = payload;
    })
    .addCase(A.searchLLocationRequest, (state, { payload: { q, locationKey } }) => {
      state.textSearch = q;
      results.request(state, locationKey);
    })
    .addCase(A.searchLLocationSuccess, (state, { payload: { locationKey, offset, count: total, data } }) =>
      results.success(state, locationKey, { isFirst: !offset, data, total }),
    )
    .addCase(A.searchLLocationFailure, (state, { payload }) => results.failure(state, payload.locationKey));

export const CreatePlanReducer = createReducer(initialState, (builder) => {
  addFormCases(builder);
  addChoiceCases(builder);
  addLoadingFlags(builder, { createPlanLoading: [A.createPlanRequest, A.updatePlanRequest] });
});

type Store = { createPlan: CreatePlanState };

export const CreatePlanSelectors = {
  selectOwner: ({ createPlan }: Store) => createPlan.owner,
  selectCreatePlanLoading: ({ createPlan }: Store) => createPlan.createPlanLoading,
  selectTotalDay: ({ createPlan }: Store) => createPlan.totalDay,
  /** Each day's places by hour. The same list as long as nothing changes: the form copies it. */
  selectLocationAddedList: createSelector(
    [({ createPlan }: Store) => createPlan.locationAddedList, ({ createPlan }: Store) => createPlan.totalDay],
    sortLocationAddedByHour,
  ),
  selectLocationAddedTempJson: ({ createPlan }: Store) => createPlan.locationAddedTempJson,
  selectLocationAddedTempBySelectedDay: ({ createPlan }: Store): readonly PlanLocationRow[] =>
    createPlan.locationAddedTempJson[createPlan.selectedDay] ?? noEntries,
  selectSelectedDay: ({ createPlan }: Store) => createPlan.selectedDay,
  selectTextSearch: ({ createPlan }: Store) => createPlan.textSearch,
  selectIsBookmark: ({ createPlan }: Store) => createPlan.isBookmark,
  selectLocationByLocationType:
    (key: PlanPlaceKey) =>
    ({ createPlan }: Store): readonly PlanLocationRow[] =>
      createPlan.searchJson[key] ?? noEntries,
  selectLoadingByLocationType:
    (key: PlanPlaceKey) =>
    ({ createPlan }: Store) =>
      createPlan.searchLoading[key] ?? false,
  selectTotalByLocationType:
    (key: PlanPlaceKey) =>
    ({ createPlan }: Store) =>
      createPlan.searchTotal[key] ?? 0,
};
