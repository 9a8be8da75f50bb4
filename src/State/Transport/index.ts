export { TransportActions } from './actions';
export type { TransportRecord } from './formatters';
export { TransportSelectors } from './selectors';
export { TransportReducer } from './slice';
