import { unbuilt } from '../unbuilt';
import { LocationActions as A } from './actions';

export const reads = [
  unbuilt(A.getLocationSearchRequest, A.getLocationSearchFailed),
  unbuilt(A.getLocationRequest, A.getLocationFailure),
  unbuilt(A.getLocationByIdWithTypeRequest, A.getLocationByIdWithTypeFailed),
  unbuilt(A.getTopSuggestionLocationRequest, A.getTopSuggestionLocationFailure),
  unbuilt(A.getLocationReviewsRequest, A.getLocationReviewsFailure),
  unbuilt(A.searchTavuroLocationRequest, A.searchTavuroLocationFailure),
];
