/*
 * Defines the Redux action creators that drive the home state, with the payload shapes they carry.
 * Reads of data come as a triple: a request starts a saga, which ends in a success that the
 * reducer stores, or in a failure. The refresh has a request only, since its saga puts the
 * requests of the sections instead. This module and `./formatters` import from each other, but as
 * types only, so no import cycle exists at run time.
 */
import { createAction } from '@reduxjs/toolkit';

import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import type { Coordinate } from '@/Utils/coordinates';

import type { ListEntry } from '../keyedList';
import type { LocationListEntry } from '../Location/records';
import type { PlaceSearchChoice } from '../placeSearch';
import type { ReviewEntry as PostEntry } from '../reviewLists';
import type { Callback } from '../routine';
import type { FamousPlaceCard } from './formatters';

/**
 * A missing `offset` means the first page, the same as 0: the sagas default it and the reducer
 * tests `!offset`.
 */
export type SectionRequest = { offset?: number; isRefresh?: boolean } & Callback;
/**
 * `offset` repeats the one asked for. `count` is the total the server reports, not `data.length`:
 * a page of 30 entries may come with a count of 75.
 */
export type SectionPage<Entry> = { offset?: number; count: number; data: Entry[] };
/**
 * All kinds are required here; the state wraps this in `Partial`, because a kind has no entry
 * there at the start.
 */
export type ByKind<Value> = Record<MAIN_LOCATION_TYPE, Value>;

/**
 * `on('getLocationFamousFailure')` makes the type `Home/getLocationFamousFailure`; the `void`
 * default lets such an action be called without an argument.
 */
const on = <Payload = void>(name: string) => createAction<Payload>(`Home/${name}`);

/**
 * Names must stay unique: the reducer matches on the type string, and Redux Toolkit throws when
 * two cases share one.
 */
export const HomeActions = {
  /** Asks for the first page of all sections, and ends with them. */
  refreshHomeRequest: on<Callback | undefined>('refreshHomeRequest'),

  getLocationFamousRequest: on<SectionRequest>('getLocationFamousRequest'),
  getLocationFamousSuccess: on<SectionPage<FamousPlaceCard>>('getLocationFamousSuccess'),
  getLocationFamousFailure: on('getLocationFamousFailure'),

  getLocationFavoriteRequest: on<SectionRequest>('getLocationFavoriteRequest'),
  getLocationFavoriteSuccess: on<SectionPage<LocationListEntry>>('getLocationFavoriteSuccess'),
  getLocationFavoriteFailure: on('getLocationFavoriteFailure'),

  getFascinatingExperienceRequest: on<SectionRequest>('getFascinatingExperienceRequest'),
  getFascinatingExperienceSuccess: on<SectionPage<PostEntry>>('getFascinatingExperienceSuccess'),
  getFascinatingExperienceFailure: on('getFascinatingExperienceFailure'),

  getSettingSharePlanRequest: on<SectionRequest>('getSettingSharePlanRequest'),
  getSettingSharePlanSuccess: on<SectionPage<PostEntry>>('getSettingSharePlanSuccess'),
  getSettingSharePlanFailure: on('getSettingSharePlanFailure'),

  getPlacesMustStayRequest: on<SectionRequest>('getPlacesMustStayRequest'),
  getPlacesMustStaySuccess: on<SectionPage<LocationListEntry>>('getPlacesMustStaySuccess'),
  getPlacesMustStayFailure: on('getPlacesMustStayFailure'),

  getDishesMustTryRequest: on<SectionRequest>('getDishesMustTryRequest'),
  getDishesMustTrySuccess: on<SectionPage<ListEntry>>('getDishesMustTrySuccess'),
  getDishesMustTryFailure: on('getDishesMustTryFailure'),

  /** The nearest places of every kind. */
  getLocationAroundRequest: on<{ coordinates: Coordinate } & Callback>('getLocationAroundRequest'),
  getLocationAroundSuccess: on<{ dataJson: ByKind<LocationListEntry[]>; totalJson: ByKind<number> }>(
    'getLocationAroundSuccess',
  ),
  getLocationAroundFailure: on('getLocationAroundFailure'),

  /** One kind's places around, page by page. */
  getLocationAroundByTypeRequest: on<
    SectionRequest & { locationType: MAIN_LOCATION_TYPE; coordinates: Coordinate } & PlaceSearchChoice
  >('getLocationAroundByTypeRequest'),
  getLocationAroundByTypeSuccess: on<SectionPage<LocationListEntry> & { locationType: MAIN_LOCATION_TYPE }>(
    'getLocationAroundByTypeSuccess',
  ),
  getLocationAroundByTypeFailure: on<{ locationType: MAIN_LOCATION_TYPE }>('getLocationAroundByTypeFailure'),
};
