/*
 * Keeps the home state up to date as actions arrive and persists part of it. The six sections
 * share one set of cases, built by `addSection` from a name prefix and three actions. The places
 * around are kept by kind and can be filled by two different requests, so the state notes which
 * one asked last and lets only its answer in. Deleting a post also removes it from the two lists
 * of posts. The lists, flags and totals are written through the `pagedList` and `keyedList`
 * helpers.
 */
import { createReducer, type ActionReducerMapBuilder, type PayloadActionCreator } from '@reduxjs/toolkit';

import { PAGE_LIMIT } from '@/Config/paging';
import { MAIN_LOCATION_TYPE } from '@/Config/places';
import { HOME_PERSIST_KEY } from '@/Config/storageKeys';

import { keyedList } from '../keyedList';
import { addLoadingFlags } from '../loadingFlags';
import type { LocationListEntry } from '../Location/records';
import { pagedList } from '../pagedList';
import { persistSlice } from '../persistence';
import { PostActions } from '../Post/actions';
import { HomeActions as A, type SectionPage, type SectionRequest } from './actions';
import { initialState, type HomeState } from './state';

type Builder = ActionReducerMapBuilder<HomeState>;

/**
 * Taken from the parameter of `pagedList`, so only fields of `HomeState` that suit a list of
 * `Entry` are accepted.
 */
type Names<Entry extends object> = Parameters<typeof pagedList<HomeState, Entry>>[0];
/**
 * `namesOf('dishMustTry')` gives `dishMustTryList`, `dishMustTryLoading`, `dishMustTryRefreshing`
 * and `dishMustTryTotal`. `as const` keeps these as literal types, without which they could not
 * index the state.
 */
const namesOf = <Name extends string>(name: Name) =>
  ({
    list: `${name}List`,
    loading: `${name}Loading`,
    refreshing: `${name}Refreshing`,
    total: `${name}Total`,
  }) as const;

/**
 * `offset` decides how a page is taken: 0 or none marks a first page, any other a later one. The
 * prefix must match the fields of the state, not the action: `getPlacesMustStay` fills
 * `placeMustStay`.
 */
const addSection = <Entry extends object>(
  builder: Builder,
  names: Names<Entry>,
  request: PayloadActionCreator<SectionRequest>,
  success: PayloadActionCreator<SectionPage<Entry>>,
  failure: PayloadActionCreator,
) => {
  const section = pagedList<HomeState, Entry>(names);
  builder
    .addCase(request, (state, { payload }) => section.request(state, payload))
    .addCase(success, (state, { payload: { offset, count: total, data } }) =>
      section.success(state, { isFirst: !offset, data, total }),
    )
    .addCase(failure, (state) => section.failure(state));
};

const around = keyedList<HomeState, LocationListEntry>({
  list: 'locationAroundListJson',
  loading: 'locationAroundLoadingJson',
  refreshing: 'locationAroundRefreshingJson',
  total: 'locationAroundTotalJson',
});
const KINDS = Object.values(MAIN_LOCATION_TYPE);
const addAroundCases = (builder: Builder) =>
  builder
    .addCase(A.getLocationAroundRequest, (state, { type }) => {
      // Claims all kinds for the overview, so a page of one kind that is still under way will be
      // turned down. The loading flags by kind are left alone; the overview has a flag of its own.
      for (const kind of KINDS) state.locationAroundAskedJson[kind] = type;
    })
    .addCase(A.getLocationAroundSuccess, (state, { payload: { dataJson, totalJson } }) => {
      // A kind asked for by itself since then is skipped. If `FOOD` was requested after the
      // overview, the overview fills the other kinds and leaves `FOOD` to its own answer.
      for (const kind of KINDS)
        if (state.locationAroundAskedJson[kind] === A.getLocationAroundRequest.type)
          around.success(state, kind, { isFirst: true, data: dataJson[kind], total: totalJson[kind] });
    })
    .addCase(A.getLocationAroundByTypeRequest, (state, { type, payload }) => {
      state.locationAroundAskedJson[payload.locationType] = type;
      around.request(state, payload.locationType, payload);
    })
    .addCase(A.getLocationAroundByTypeSuccess, (state, { payload }) => {
      const { locationType: kind, offset, data, count: total } = payload;
      // When the overview has asked since, the page is dropped and the request is closed the way a
      // failed one is, because `around.request` had opened it.
      if (state.locationAroundAskedJson[kind] === A.getLocationAroundByTypeRequest.type)
        around.success(state, kind, { isFirst: !offset, data, total });
      else around.failure(state, kind);
    })
    .addCase(A.getLocationAroundByTypeFailure, (state, { payload }) =>
      around.failure(state, payload.locationType),
    );

const home = createReducer(initialState, (builder) => {
  addSection(
    builder,
    namesOf('locationFamous'),
    A.getLocationFamousRequest,
    A.getLocationFamousSuccess,
    A.getLocationFamousFailure,
  );
  addSection(
    builder,
    namesOf('locationFavorite'),
    A.getLocationFavoriteRequest,
    A.getLocationFavoriteSuccess,
    A.getLocationFavoriteFailure,
  );
  addSection(
    builder,
    namesOf('fascinatingExperience'),
    A.getFascinatingExperienceRequest,
    A.getFascinatingExperienceSuccess,
    A.getFascinatingExperienceFailure,
  );
  addSection(
    builder,
    namesOf('settingSharePlan'),
    A.getSettingSharePlanRequest,
    A.getSettingSharePlanSuccess,
    A.getSettingSharePlanFailure,
  );
  addSection(
    builder,
    namesOf('placeMustStay'),
    A.getPlacesMustStayRequest,
    A.getPlacesMustStaySuccess,
    A.getPlacesMustStayFailure,
  );
  addSection(
    builder,
    namesOf('dishMustTry'),
    A.getDishesMustTryRequest,
    A.getDishesMustTrySuccess,
    A.getDishesMustTryFailure,
  );
  addAroundCases(builder);
  // Both lists can hold the same post, so both are searched.
  builder.addCase(PostActions.deletePostSuccess, (state, { payload: { postId } }) => {
    for (const section of ['fascinatingExperience', 'settingSharePlan'] as const) {
      const { list, total } = namesOf(section);
      const rest = state[list].filter(({ id }) => id !== postId);
      // Lowers the total by the entries really removed: 30 entries and a total of 45 become 29 and
      // 44, and a list without the post keeps its total. The floor keeps a total of 0 from turning
      // into -1.
      state[total] = Math.max(0, state[total] - (state[list].length - rest.length));
      state[list] = rest;
    }
  });
  // Comes after the cases, since Redux Toolkit accepts no `addCase` once a matcher has been added.
  addLoadingFlags(builder, {
    homeRefreshing: A.refreshHomeRequest,
    overviewLocationAroundLoading: A.getLocationAroundRequest,
  });
});

/** A launch begins with the first page of each section. */
const top = <Entry>(list: Entry[]) => list.slice(0, PAGE_LIMIT.SINGLE);

/**
 * A new section list has to be named twice, as a key and with `top`. Totals, flags and the tables
 * of places around are not named here.
 */
export const HomeReducer = persistSlice(
  HOME_PERSIST_KEY,
  [
    'locationFamousList',
    'locationFavoriteList',
    'fascinatingExperienceList',
    'settingSharePlanList',
    'placeMustStayList',
    'dishMustTryList',
  ],
  home,
  {
    locationFamousList: top,
    locationFavoriteList: top,
    fascinatingExperienceList: top,
    settingSharePlanList: top,
    placeMustStayList: top,
    dishMustTryList: top,
  },
);
