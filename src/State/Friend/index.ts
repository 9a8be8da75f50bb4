export { FriendActions } from './actions';
export type { FriendEntry } from './formatters';
export { FriendReducer, FriendSelectors } from './slice';
