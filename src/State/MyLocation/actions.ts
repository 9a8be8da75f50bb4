import { createAction } from '@reduxjs/toolkit';

import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import type { GET_MY_LOCATION_COUNTER, ResultOf } from '@/Services/documents';

import type { VisitedLocationGroups } from '../Location/cards';
import type { Callback } from '../routine';

type Counts = ResultOf<typeof GET_MY_LOCATION_COUNTER>['getMyLocationCounterByUserId'];

/** `locationId` and `targetType` name the place, `visitedLocationId` the visit. */
type VisitedPlace = { visitedLocationId: number; locationId: number; targetType: MAIN_LOCATION_TYPE };
type NewVisit = { targetPlaceId: number; targetType: MAIN_LOCATION_TYPE };

const on = <Payload = void>(name: string) => createAction<Payload>(`MyLocation/${name}`);

export const MyLocationActions = {
  getMyVisitedLocationsRequest: on<
    {
      userId: number;
      targetType?: MAIN_LOCATION_TYPE;
      refreshing?: boolean;
    } & Callback
  >('getMyVisitedLocationsRequest'),
  getMyVisitedLocationsSuccess: on<{ userId: number; data: VisitedLocationGroups; countCountry: number }>(
    'getMyVisitedLocationsSuccess',
  ),
  getMyVisitedLocationsFailure: on('getMyVisitedLocationsFailure'),

  getMyVisitedLocationCounterRequest: on<{ userId: number } & Callback>('getMyVisitedLocationCounterRequest'),
  getMyVisitedLocationCounterSuccess: on<{ userId: number; data: Counts }>(
    'getMyVisitedLocationCounterSuccess',
  ),
  getMyVisitedLocationCounterFailure: on('getMyVisitedLocationCounterFailure'),

  deleteMyVisitedLocationRequest: on<VisitedPlace & Callback>('deleteMyVisitedLocationRequest'),
  deleteMyVisitedLocationSuccess: on<VisitedPlace & { userId: number }>('deleteMyVisitedLocationSuccess'),
  deleteMyVisitedLocationFailure: on('deleteMyVisitedLocationFailure'),

  /** The server refuses it with "LIMIT_DISTANCE_SIZE" when the user is not there. */
  createMyLocationRequest: on<
    NewVisit & { myCoordinate: { latitude: number; longitude: number } } & Callback
  >('createMyLocationRequest'),
  createMyLocationSuccess: on<NewVisit>('createMyLocationSuccess'),
  createMyLocationFailure: on('createMyLocationFailure'),
};
