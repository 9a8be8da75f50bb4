export { HomeActions, type SectionRequest } from './actions';
export type { FamousPlaceCard } from './formatters';
export { HomeSelectors } from './selectors';
export { HomeReducer } from './slice';
