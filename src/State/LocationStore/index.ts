export { LocationStoreActions } from './actions';
export { LocationStoreSelectors } from './selectors';
export { LocationStoreReducer } from './slice';
