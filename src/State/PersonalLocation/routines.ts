import { unbuilt } from '../unbuilt';
import { PersonalLocationActions as A } from './actions';

export const reads = [
  unbuilt(A.getPersonalLocationListRequest, A.getPersonalLocationListFailure),
  unbuilt(A.getMapPersonalLocationsRequest, A.getMapPersonalLocationsFailure),
];

export const writes = [
  unbuilt(A.createLocationRequest, A.createLocationFinally),
  unbuilt(A.updateLocationRequest, A.updateLocationFinally),
  unbuilt(A.deleteLocationRequest, A.deleteLocationFailure),
];
