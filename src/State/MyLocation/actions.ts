import { actionCreators } from '../actionCreators';

export const MyLocationActions = actionCreators('MyLocation', [
  'getMyVisitedLocationsRequest',
  'getMyVisitedLocationsSuccess',
  'getMyVisitedLocationsFailure',
  'getMyVisitedLocationCounterRequest',
  'getMyVisitedLocationCounterSuccess',
  'getMyVisitedLocationCounterFailure',
  'deleteMyVisitedLocationRequest',
  'deleteMyVisitedLocationSuccess',
  'deleteMyVisitedLocationFailure',
  'createMyLocationRequest',
  'createMyLocationSuccess',
  'createMyLocationFailure',
]);
