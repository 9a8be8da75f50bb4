export { ProfileActions } from './actions';
export type { LoginPayload, ProfileChanges, UpdateProfilePayload } from './actions';
export { formatFollowStatus, formatFollowStatusReaction, formatProfile } from './formatters';
export type * from './records';
export { ProfileSelectors } from './selectors';
export { ProfileReducer } from './slice';
