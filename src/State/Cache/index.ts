export type { LinkPreview } from './preview';
export { CacheActions, CacheReducer, CacheSelectors, getCacheLinkKey } from './slice';
