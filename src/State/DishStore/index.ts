import { emptyReducer } from '../unbuilt';

export { DishStoreActions } from './actions';
export const DishStoreReducer = emptyReducer;
export const DishStoreSelectors = {};
