export { ContributeActions } from './actions';
export type { ContributeEntries, ContributeStatisticRecord } from './formatters';
export { ContributeSelectors } from './selectors';
export { ContributeReducer } from './slice';
