export { EventActions } from './actions';
export type { EventRecord } from './formatters';
export { EventReducer, EventSelectors } from './slice';
