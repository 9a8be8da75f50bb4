export { HomeSearchActions } from './actions';
export type { AddressHit, CountryRecord, ProvinceRecord } from './formatters';
export { HomeSearchSelectors } from './selectors';
export { HomeSearchReducer } from './slice';
