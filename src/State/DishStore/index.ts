export { DishStoreActions, type DishFoodEntry } from './actions';
export { formatDishDetail, type DishRecord } from './formatters';
export { DishStoreReducer, DishStoreSelectors } from './slice';
