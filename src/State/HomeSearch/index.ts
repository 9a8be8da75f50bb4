import { searchActions } from './searchActions';
import { actions } from './slice';

export type { CountryRecord, ProvinceRecord } from './formatters';
export { HomeSearchSelectors } from './selectors';
export { HomeSearchReducer } from './slice';
export const HomeSearchActions = { ...actions, ...searchActions };
