import { unbuilt } from '../unbuilt';
import { ExperienceMapActions as A } from './actions';

export const reads = [
  unbuilt(A.getPlacesByIdRequest, A.getPlacesByIdFailure),
  unbuilt(A.getLocationInShareMapRequest, A.getLocationInShareMapFailure),
];
