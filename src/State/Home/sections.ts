/*
 * Builds the sagas for the six paged sections of the home state from one pattern. `section`
 * supplies the common course: work out the page, await the section's own `read`, put the shared
 * records if there are any, then put the success. What differs is the query and the way its answer
 * is split into entries and records. Places, posts and dishes keep their records in stores of
 * their own, and the lists here hold only what leads to them.
 */
import type { ApolloClient } from '@apollo/client';
import type { Action, PayloadActionCreator } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';

import { PAGE_LIMIT } from '@/Config/paging';
import { LOCATION_KEY } from '@/Config/places';
import {
  GET_DISHES_MUST_TRY,
  GET_FASCINATING_EXPERIENCE_QUERY,
  GET_LOCATION_FAMOUS_QUERY,
  GET_LOCATION_FAVORITE_QUERY,
  GET_PLACES_MUST_STAY,
  GET_SETTING_SHARE_PLAN_QUERY,
  type ServerPlace,
  type ServerPost,
} from '@/Services/documents';
import { query } from '@/Services/graphql/requests';
import { mapV2 } from '@/Utils/lists';

import { DishStoreActions } from '../DishStore/actions';
import { formatDishDetail } from '../DishStore/formatters';
import { partRecords } from '../keyedList';
import { formatPlaces } from '../Location/placeLists';
import { LocationStoreActions } from '../LocationStore/actions';
import { PostActions } from '../Post/actions';
import { formatPostList } from '../Post/postLists';
import { routine, wait } from '../routine';
import { HomeActions as A, type SectionPage, type SectionRequest } from './actions';
import { formatLocationFamous } from './formatters';

/**
 * `offset` counts entries, not pages: with a limit of 30 the second page starts at 30.
 */
type Filter = { offset: number; limit: number };
/** `keep` puts the records behind the entries where all screens find them. */
type Page<Entry> = { count: number; data: Entry[]; keep?: Action };

/**
 * `Entry` ties `read` to the success action, so a section cannot put entries of another type than
 * its list holds. `failure` is wrapped in a function that passes no argument on, since these
 * failures carry no payload.
 */
const section = <Entry>(
  request: PayloadActionCreator<SectionRequest>,
  success: PayloadActionCreator<SectionPage<Entry>>,
  failure: () => Action,
  read: (filter: Filter, client: ApolloClient) => Promise<Page<Entry>>,
) =>
  routine(
    request,
    () => failure(),
    function* (client, { offset = 0 }) {
      // An error in `read` leaves the generator here, so neither the records nor the success are
      // put.
      const { keep, count, data } = yield* wait(read({ offset, limit: PAGE_LIMIT.SINGLE }, client));
      // The records must precede the success: once the list is in the state, its entries are
      // looked up in those stores.
      if (keep) yield put(keep);
      // `offset` goes back with the page because the reducer needs it to tell a first page (0)
      // from a later one (30, say).
      yield put(success({ offset, count, data }));
    },
  );

/**
 * `key` tells `formatPlaces` which kind of place the answer holds, so each caller has to name the
 * kind its query returns.
 */
const toPlaces = ({ count, data }: { count: number; data: ServerPlace[] | null }, key: LOCATION_KEY) => {
  const { locationList, locationJson } = formatPlaces(data, key);
  return { count, data: locationList, keep: LocationStoreActions.addLocationJson({ data: locationJson }) };
};

/**
 * The list gets the entries from `arrayId`, the posts themselves go to the Post state by way of
 * `keep`.
 */
const toPosts = ({ count, data }: { count: number; data: ServerPost[] | null }) => {
  const { arrayId, postJson } = formatPostList(data);
  return { count, data: arrayId, keep: PostActions.importDataPostJson({ data: postJson }) };
};

/**
 * The only section without `keep`: its cards already carry name, picture and position, so there is
 * no record to look up.
 */
export const getLocationFamous = section(
  A.getLocationFamousRequest,
  A.getLocationFamousSuccess,
  A.getLocationFamousFailure,
  async (filter, client) => {
    const { getFamousPlaces: page } = await query(GET_LOCATION_FAMOUS_QUERY, { filter }, client);
    return { count: page.count, data: formatLocationFamous(page.data) };
  },
);

/**
 * The favourites are all filed under the `WHERE` key.
 */
export const getLocationFavorite = section(
  A.getLocationFavoriteRequest,
  A.getLocationFavoriteSuccess,
  A.getLocationFavoriteFailure,
  async (filter, client) =>
    toPlaces(
      (await query(GET_LOCATION_FAVORITE_QUERY, { filter }, client)).getFavoritePlaces,
      LOCATION_KEY.WHERE,
    ),
);

export const getPlacesMustStay = section(
  A.getPlacesMustStayRequest,
  A.getPlacesMustStaySuccess,
  A.getPlacesMustStayFailure,
  async (filter, client) =>
    toPlaces((await query(GET_PLACES_MUST_STAY, { filter }, client)).getPlacesMustStay, LOCATION_KEY.STAY),
);

export const getFascinatingExperience = section(
  A.getFascinatingExperienceRequest,
  A.getFascinatingExperienceSuccess,
  A.getFascinatingExperienceFailure,
  async (filter, client) =>
    toPosts((await query(GET_FASCINATING_EXPERIENCE_QUERY, { filter }, client)).getFascinatingExperience),
);

export const getSettingSharePlan = section(
  A.getSettingSharePlanRequest,
  A.getSettingSharePlanSuccess,
  A.getSettingSharePlanFailure,
  async (filter, client) =>
    toPosts((await query(GET_SETTING_SHARE_PLAN_QUERY, { filter }, client)).getSettingSharePlan),
);

/**
 * Each dish is formatted in full first; `partRecords` then parts the result into the entries for
 * the list and the records for the dish store.
 */
export const getDishesMustTry = section(
  A.getDishesMustTryRequest,
  A.getDishesMustTrySuccess,
  A.getDishesMustTryFailure,
  async (filter, client) => {
    const { getDishesMustTry: page } = await query(GET_DISHES_MUST_TRY, { filter }, client);
    const { list, json } = partRecords(mapV2(page.data, formatDishDetail));
    return { count: page.count, data: list, keep: DishStoreActions.addDishJson({ data: json }) };
  },
);
