import { actionCreators } from '../actionCreators';

export const PersonalLocationActions = actionCreators('PersonalLocation', [
  'getPersonalLocationListRequest',
  'getPersonalLocationListSuccess',
  'getPersonalLocationListFailure',
  'getMapPersonalLocationsRequest',
  'getMapPersonalLocationsSuccess',
  'getMapPersonalLocationsFailure',
  'createLocationRequest',
  'createLocationSuccess',
  'createLocationFinally',
  'updateLocationRequest',
  'updateLocationSuccess',
  'updateLocationFinally',
  'deleteLocationRequest',
  'deleteLocationSuccess',
  'deleteLocationFailure',
]);
