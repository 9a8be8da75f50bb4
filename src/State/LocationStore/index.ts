export { LOCATION_STORE_PERSIST_KEY } from '@/Config/storageKeys';
export { LocationStoreActions } from './actions';
export { LocationStoreSelectors } from './selectors';
export { InitialLocationJson, LocationStoreReducer } from './slice';
