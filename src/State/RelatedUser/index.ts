export { RelatedUserActions } from './actions';
export type { RelatedUserEntry } from './formatters';
export { RelatedUserReducer, RelatedUsersSelectors } from './slice';
