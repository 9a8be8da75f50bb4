export { DishStoreActions } from './actions';
export { DishStoreReducer, DishStoreSelectors } from './slice';
