import { emptyReducer } from '../unbuilt';

export { ContributeActions } from './actions';
export const ContributeReducer = emptyReducer;
export const ContributeSelectors = {};
