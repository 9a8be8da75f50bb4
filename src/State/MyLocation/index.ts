import { emptyReducer } from '../unbuilt';

export { MyLocationActions } from './actions';
export const MyLocationReducer = emptyReducer;
export const MyLocationSelectors = {};
