/*
 * Defines the actions through which the lists, searches, details, suggestions and reviews of
 * places are asked for and answered. Requests carry their parameters together with the callback
 * fields. Where several lists of a sort exist side by side, the answer repeats the tab or the
 * place, so that it can be filed without looking at the latest request. The detail request instead
 * types its callback with the finished record and has only a failure action beside it.
 */
import { createAction } from '@reduxjs/toolkit';
import type { VariablesOf } from 'gql.tada';

import type { LOCATION_TAB } from '@/Config/placeLists';
import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import type { GET_LOCATION_SEARCH_LIST_QUERY } from '@/Services/documents';

import type { ReviewEntry } from '../reviewLists';
import type { Callback } from '../routine';
import type { PlaceIds } from './kinds';
import type { LocationDetailRecord } from './detail';
import type { LocationListEntry, LocationSearchItem, TopSuggestionResult } from './records';

/**
 * Derived from the query document, so a change to the query's variables shows up here as a type
 * error.
 */
type SearchFilter = VariablesOf<typeof GET_LOCATION_SEARCH_LIST_QUERY>['filter'];
/**
 * Both searches answer in this one shape, which lets them fill the same list.
 */
type SearchPage = { offset?: number; count: number; data: LocationSearchItem[] };

/** One of a place's two lists of reviews. */
export type PlaceReviews = {
  /**
   * The id means little without `locationType`: places of different kinds are told apart by the
   * pair, as the separate id fields in `PlaceIds` show.
   */
  locationId: number;
  locationType: MAIN_LOCATION_TYPE;
  /** Only the reviews whose writers were there. */
  hasCheckIn?: boolean;
};

/**
 * Puts the slice's name before the action's, as in 'Location/getLocationRequest'. Without a type
 * argument the creator is called with no payload.
 */
const on = <Payload = void>(name: string) => createAction<Payload>(`Location/${name}`);

export const LocationActions = {
  getLocationRequest: on<
    { type: LOCATION_TAB; offset?: number; q?: string; refreshing?: boolean } & Callback
  >('getLocationRequest'),
  getLocationSuccess: on<{
    /**
     * Tabs can be loading at the same time, so the answer has to say which one it belongs to.
     */
    type: LOCATION_TAB;
    offset?: number;
    locationList: LocationListEntry[];
    count: number;
  }>('getLocationSuccess'),
  getLocationFailure: on<{ type: LOCATION_TAB }>('getLocationFailure'),

  /* Two kinds of search fill one list: it shows the one that was asked for last. */
  getLocationSearchRequest: on<
    {
      /**
       * Here the text sits in `placeSearch.q` and only `where` keeps the query's own type; the
       * other search below takes its text as a flat `q`.
       */
      filter: { offset?: number; limit?: number; placeSearch?: { q?: string } } & Pick<SearchFilter, 'where'>;
    } & Callback
  >('getLocationSearchRequest'),
  getLocationSearchSuccess: on<SearchPage>('getLocationSearchSuccess'),
  getLocationSearchFailed: on('getLocationSearchFailed'),

  searchTavuroLocationRequest: on<
    {
      q?: string;
      offset?: number;
      limit?: number;
      /** Also places of the user that wait for approval. */
      includeMyLocationRequested?: boolean;
    } & Callback
  >('searchTavuroLocationRequest'),
  searchTavuroLocationSuccess: on<SearchPage>('searchTavuroLocationSuccess'),
  searchTavuroLocationFailure: on('searchTavuroLocationFailure'),

  getLocationByIdWithTypeRequest: on<PlaceIds & Callback<LocationDetailRecord>>(
    'getLocationByIdWithTypeRequest',
  ),
  getLocationByIdWithTypeFailed: on('getLocationByIdWithTypeFailed'),

  getTopSuggestionLocationRequest: on<{ id: number; type: MAIN_LOCATION_TYPE } & Callback>(
    'getTopSuggestionLocationRequest',
  ),
  getTopSuggestionLocationSuccess: on<{ id: number; type: MAIN_LOCATION_TYPE; data: TopSuggestionResult }>(
    'getTopSuggestionLocationSuccess',
  ),
  getTopSuggestionLocationFailure: on('getTopSuggestionLocationFailure'),

  /** `createdAtLt` is the time of the last review that is held. */
  getLocationReviewsRequest: on<PlaceReviews & { firstPage?: boolean; createdAtLt?: string } & Callback>(
    'getLocationReviewsRequest',
  ),
  getLocationReviewsSuccess: on<
    PlaceReviews & { firstPage?: boolean; data: ReviewEntry[]; totalNext: number }
  >('getLocationReviewsSuccess'),
  getLocationReviewsFailure: on<PlaceReviews>('getLocationReviewsFailure'),
};
