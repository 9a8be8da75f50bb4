import { emptyReducer } from '../unbuilt';

export { SpaActions } from './actions';
export const SpaReducer = emptyReducer;
export const SpaSelectors = {};
