import { actionCreators } from '../actionCreators';

export const ExperienceMapActions = actionCreators('ExperienceMap', [
  'getPlacesByIdRequest',
  'getPlacesByIdSuccess',
  'getPlacesByIdFailure',
  'getLocationInShareMapRequest',
  'getLocationInShareMapSuccess',
  'getLocationInShareMapFailure',
]);
