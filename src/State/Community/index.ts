export { CommunityActions } from './actions';
export type { FeedEntry } from './actions';
export type { CommunityUser } from './formatters';
export { CommunitySelectors } from './selectors';
export { CommunityReducer } from './slice';
