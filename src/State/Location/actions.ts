import { actionCreators } from '../actionCreators';

export const LocationActions = actionCreators('Location', [
  'getLocationRequest',
  'getLocationSuccess',
  'getLocationFailure',
  'getLocationSearchRequest',
  'getLocationSearchSuccess',
  'getLocationSearchFailed',
  'searchTavuroLocationRequest',
  'searchTavuroLocationSuccess',
  'searchTavuroLocationFailure',
  'getLocationByIdWithTypeRequest',
  'getLocationByIdWithTypeSuccess',
  'getLocationByIdWithTypeFailed',
  'getTopSuggestionLocationRequest',
  'getTopSuggestionLocationSuccess',
  'getTopSuggestionLocationFailure',
  'getLocationReviewsRequest',
  'getLocationReviewsSuccess',
  'getLocationReviewsFailure',
]);
