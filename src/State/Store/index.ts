import { emptyReducer } from '../unbuilt';

export { StoreActions } from './actions';
export const StoreReducer = emptyReducer;
export const StoreSelectors = {};
