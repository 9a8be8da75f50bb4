import { emptyReducer } from '../unbuilt';

export { HomeActions } from './actions';
export const HomeReducer = emptyReducer;
export const HomeSelectors = {};
