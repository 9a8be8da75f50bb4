import { unbuilt } from '../unbuilt';
import { HomeMapRegionActions as A } from './actions';

export const reads = [
  unbuilt(A.getRegionDataByAdCodeRequest, A.getRegionDataByAdCodeFailure),
  unbuilt(A.getMapLocationsRequest, A.getMapLocationsFailure),
  unbuilt(A.getTopLocationsRequest, A.getTopLocationsFailure),
  unbuilt(A.getWeatherDataRequest, A.getWeatherDataFailure),
  unbuilt(A.getSuggestionLocationsRequest, A.getSuggestionLocationsFailure),
  unbuilt(A.getFascinatingExperienceByAdIdRequest, A.getFascinatingExperienceByAdIdFailure),
];
