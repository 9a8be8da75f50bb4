export { ContributeActions } from './actions';
export type { ContributeEntries } from './formatters';
export { ContributeSelectors } from './selectors';
export { ContributeReducer } from './slice';
