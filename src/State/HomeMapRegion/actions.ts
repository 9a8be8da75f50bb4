import { actionCreators } from '../actionCreators';

export const HomeMapRegionActions = actionCreators('HomeMapRegion', [
  'getRegionDataByAdCodeRequest',
  'getRegionDataByAdCodeSuccess',
  'getRegionDataByAdCodeFailure',
  'getTopDetailSuccess',
  'getMapLocationsRequest',
  'getMapLocationsSuccess',
  'getMapLocationsFailure',
  'getTopLocationsRequest',
  'getTopLocationsSuccess',
  'getTopLocationsFailure',
  'getWeatherDataRequest',
  'getWeatherDataSuccess',
  'getWeatherDataFailure',
  'getSuggestionLocationsRequest',
  'getSuggestionLocationsSuccess',
  'getSuggestionLocationsFailure',
  'getFascinatingExperienceByAdIdRequest',
  'getFascinatingExperienceByAdIdSuccess',
  'getFascinatingExperienceByAdIdFailure',
]);
