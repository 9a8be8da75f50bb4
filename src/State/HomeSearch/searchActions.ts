import { actionCreators } from '../actionCreators';

/** The address search and the home search, which are still to be built. */
export const searchActions = actionCreators('HomeSearch', [
  'getLocationSearchRequest',
  'getLocationSearchSuccess',
  'getLocationSearchFailure',
  'getResultSearchRequest',
  'getResultSearchSuccess',
  'getResultSearchFailure',
  'clearSearchResult',
  'setTextSearch',
  'setInitDataHomeMap',
]);
