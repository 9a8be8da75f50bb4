import { emptyReducer } from '../unbuilt';

export { LocationStoreActions } from './actions';
export const LocationStoreReducer = emptyReducer;
export const LocationStoreSelectors = {};
