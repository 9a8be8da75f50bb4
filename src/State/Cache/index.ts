export type { LinkPreview } from './preview';
export { CacheActions, CacheReducer, CacheSelectors } from './slice';
