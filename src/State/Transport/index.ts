import { emptyReducer } from '../unbuilt';

export { TransportActions } from './actions';
export const TransportReducer = emptyReducer;
export const TransportSelectors = {};
