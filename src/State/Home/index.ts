export { HOME_PERSIST_KEY } from '@/Config/storageKeys';
export { HomeActions } from './actions';
export type { FamousPlaceCard } from './formatters';
export { HomeSelectors } from './selectors';
export { HomeReducer } from './slice';
