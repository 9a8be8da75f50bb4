/*
 * Loads the places of a map and stores them twice: as full records in the location store and as
 * lists under the map's own input. Both kinds of map use the same query, steps and success action,
 * and differ in the request that starts them.
 */
import type { PayloadActionCreator } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';

import { GET_PLACES_BY_ID } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { LocationStoreActions } from '../LocationStore/actions';
import { routine, wait } from '../routine';
import { ExperienceMapActions as A } from './actions';
import { formatMapPlaces } from './formatters';
import { getMapKey } from './slice';

type Request = ReturnType<typeof A.getPlacesByIdRequest>['payload'];

/**
 * No failure action is given. The key is the one the slice stores under, so two maps with
 * different places have different keys.
 */
const readMap = (request: PayloadActionCreator<Request>) =>
  routine(
    request,
    undefined,
    function* (client, { input }) {
      const answer = yield* wait(query(GET_PLACES_BY_ID, { input }, client));
      const { data, locationJson } = formatMapPlaces(answer.getPlacesByIds);
      yield put(LocationStoreActions.addLocationJson({ data: locationJson }));
      yield put(A.getPlacesByIdSuccess({ input, data }));
    },
    ({ input }) => getMapKey(input),
  );

export const getPlacesById = readMap(A.getPlacesByIdRequest);
export const getLocationInShareMap = readMap(A.getLocationInShareMapRequest);

export const reads = [getPlacesById, getLocationInShareMap];
