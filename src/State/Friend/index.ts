import { emptyReducer } from '../unbuilt';

export { FriendActions } from './actions';
export const FriendReducer = emptyReducer;
export const FriendSelectors = {};
