/*
 * Talks to the GraphQL service about the places a user has visited and turns each answer into
 * store actions. Each routine pairs a request action with a failure action and a generator that
 * puts the success action; the two reads also pass a function that picks the user id from the
 * payload. Both writes end by requesting a read: a deletion asks for the counts, a creation for
 * the lists, which brings the store back in line with the service.
 */
import { put } from 'redux-saga/effects';

import { ACCESS_TYPE } from '@/Config/posts';
import {
  CREATE_MY_LOCATION_MUTATION,
  DELETE_MY_LOCATION_BY_ID_MUTATION,
  GET_MY_LOCATION_COUNTER,
  GET_MY_LOCATIONS,
} from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { getCurrentUserId } from '@/Utils/currentUser';
import { filterV2 } from '@/Utils/lists';

import { formatDataMyLocation } from '../Location/cards';
import { getKeyLocationType } from '../Location/kinds';
import { formatLocationMyMap } from '../Location/placeLists';
import { LocationStoreActions } from '../LocationStore/actions';
import { remove } from '../remove';
import { routine, wait } from '../routine';
import { MyLocationActions as A } from './actions';

export const getMyVisitedLocationCounter = routine(
  A.getMyVisitedLocationCounterRequest,
  () => A.getMyVisitedLocationCounterFailure(),
  function* (client, { userId }) {
    const { getMyLocationCounterByUserId: data } = yield* wait(
      query(GET_MY_LOCATION_COUNTER, { userId }, client),
    );
    yield put(A.getMyVisitedLocationCounterSuccess({ userId, data }));
  },
  ({ userId }) => userId,
);

export const getMyVisitedLocations = routine(
  A.getMyVisitedLocationsRequest,
  () => A.getMyVisitedLocationsFailure(),
  function* (client, { userId, targetType }) {
    const variables = { userId, isCallLocationCounter: true, filter: { where: { userId, targetType } } };
    const { getMyLocations: page, getMyLocationCounterByUserId: counter } = yield* wait(
      query(GET_MY_LOCATIONS, variables, client),
    );
    // Places may have gone since.
    const visits = filterV2(page.data, (visit) => !!visit[getKeyLocationType(visit).key]);
    // The places are put before the success action, so the reducers have their records by the time
    // the list of visits changes.
    yield put(LocationStoreActions.addLocationJson({ data: formatLocationMyMap(visits).locationJson }));
    const data = formatDataMyLocation(visits);
    // An answer without a counter gives 0 countries and does not hold back the lists.
    yield put(A.getMyVisitedLocationsSuccess({ userId, data, countCountry: counter?.countCountry ?? 0 }));
  },
  ({ userId }) => userId,
);

export const deleteMyVisitedLocation = routine(
  A.deleteMyVisitedLocationRequest,
  () => A.deleteMyVisitedLocationFailure(),
  function* (client, { callback, ...visit }) {
    // `callback` is kept out of `visit`, so it does not travel on into the success action.
    yield* remove(mutate(DELETE_MY_LOCATION_BY_ID_MUTATION, { id: visit.visitedLocationId }, client));
    // The slice keeps visits by user, so the success action needs this id to find the lists to
    // shorten.
    const userId = getCurrentUserId()!;
    yield put(A.deleteMyVisitedLocationSuccess({ ...visit, userId }));
    // It may have been the only one in its country.
    yield put(A.getMyVisitedLocationCounterRequest({ userId }));
  },
);

export const createMyLocation = routine(
  A.createMyLocationRequest,
  () => A.createMyLocationFailure(),
  function* (client, { myCoordinate, targetPlaceId, targetType }) {
    // Only these two fields go into the mutation; anything else on `myCoordinate` is left behind.
    const { latitude, longitude } = myCoordinate;
    const input = {
      targetPlaceId,
      targetType,
      accessType: ACCESS_TYPE.PUBLIC,
      myCoordinates: { latitude, longitude },
    };
    yield* wait(mutate(CREATE_MY_LOCATION_MUTATION, { input }, client));
    yield put(A.createMyLocationSuccess({ targetPlaceId, targetType }));
    // The success action names a place but no visit id, so the new card has to come from the
    // service. No `targetType` is given, because the answer replaces the lists of all tabs.
    yield put(A.getMyVisitedLocationsRequest({ userId: getCurrentUserId()! }));
  },
);

export const reads = [getMyVisitedLocationCounter, getMyVisitedLocations];
export const writes = [deleteMyVisitedLocation, createMyLocation];
