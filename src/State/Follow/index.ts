export { FollowActions } from './actions';
export { formatFollow, formatFollowRequest } from './formatters';
export type { FollowRequestEntry, FollowUserEntry } from './records';
export { FollowReducer, FollowSelectors } from './slice';
