export { FollowActions, getSearchKey } from './actions';
export type { FollowRequestEntry } from './records';
export { FollowReducer, FollowSelectors } from './slice';
