import { unbuilt } from '../unbuilt';
import { MyLocationActions as A } from './actions';

export const reads = [
  unbuilt(A.getMyVisitedLocationCounterRequest, A.getMyVisitedLocationCounterFailure),
  unbuilt(A.getMyVisitedLocationsRequest, A.getMyVisitedLocationsFailure),
];

export const writes = [
  unbuilt(A.deleteMyVisitedLocationRequest, A.deleteMyVisitedLocationFailure),
  unbuilt(A.createMyLocationRequest, A.createMyLocationFailure),
];
