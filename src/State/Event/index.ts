import { emptyReducer } from '../unbuilt';

export { EventActions } from './actions';
export const EventReducer = emptyReducer;
export const EventSelectors = {};
