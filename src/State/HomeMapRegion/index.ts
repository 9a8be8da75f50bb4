import { emptyReducer } from '../unbuilt';

export { HomeMapRegionActions } from './actions';
export const HomeMapRegionReducer = emptyReducer;
export const HomeMapRegionSelectors = {};
