import { emptyReducer } from '../unbuilt';

export { RelatedUserActions } from './actions';
export const RelatedUserReducer = emptyReducer;
export const RelatedUserSelectors = {};
