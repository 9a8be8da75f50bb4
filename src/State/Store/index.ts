export { StoreActions } from './actions';
export type { StoreRecord } from './formatters';
export { StoreSelectors } from './selectors';
export { StoreReducer } from './slice';
