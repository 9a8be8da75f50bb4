export { BlockActions, type BlockedUser } from './actions';
export { BlockReducer, BlockSelectors } from './slice';
