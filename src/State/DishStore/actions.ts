import { actionCreators } from '../actionCreators';

export const DishStoreActions = actionCreators('DishStore', [
  'addDishJson',
  'getDishByIdRequest',
  'getDishByIdSuccess',
  'getDishByIdFailure',
  'getFoodListByDishRequest',
  'getFoodListByDishSuccess',
  'getFoodListByDishFailure',
]);
