import { unbuilt } from '../unbuilt';
import { DishStoreActions as A } from './actions';

export const reads = [
  unbuilt(A.getDishByIdRequest, A.getDishByIdFailure),
  unbuilt(A.getFoodListByDishRequest, A.getFoodListByDishFailure),
];
