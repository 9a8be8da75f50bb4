export { ProfileActions } from './actions';
export { formatProfile } from './formatters';
export type * from './records';
export { ProfileSelectors } from './selectors';
export { ProfileReducer } from './slice';
export { NOT_BLOCKED } from './state';
