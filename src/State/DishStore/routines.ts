/*
 * Answers the two dish requests: each queries the server, formats the answer and puts a success
 * action. The last function given to routine picks the dish id as the key of a request, so
 * requests for different dishes have different keys.
 */
import { put } from 'redux-saga/effects';

import { ErrorCode } from '@/Config/errorCodes';
import { PAGE_LIMIT } from '@/Config/paging';
import { GET_DISH_BY_ID, GET_FOOD_BY_DISH_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { LocationStoreActions } from '../LocationStore/actions';
import { routine, wait } from '../routine';
import { DishStoreActions as A } from './actions';
import { formatDishDetail, formatFoodByDish } from './formatters';

export const getDishById = routine(
  A.getDishByIdRequest,
  () => A.getDishByIdFailure(),
  function* (client, { id }) {
    const { getDishById: dish } = yield* wait(query(GET_DISH_BY_ID, { id }, client));
    // An unknown id comes back empty; throwing here skips the success action and gives the caller
    // OBJECT_NOT_FOUND.
    if (!dish) throw new Error(ErrorCode.OBJECT_NOT_FOUND);
    const data = formatDishDetail(dish);
    yield put(A.getDishByIdSuccess({ data }));
    // The request's callback is typed to receive this record.
    return data;
  },
  ({ id }) => id,
);

export const getFoodListByDish = routine(
  A.getFoodListByDishRequest,
  A.getFoodListByDishFailure,
  function* (client, { dishId, offset = 0 }) {
    const filter = { offset, limit: PAGE_LIMIT.SINGLE };
    const { getFoodByDish: page } = yield* wait(query(GET_FOOD_BY_DISH_QUERY, { dishId, filter }, client));
    const { locationList, locationJson } = formatFoodByDish(page.data);
    // Records go in before the list that refers to them, so a screen that sees an entry can
    // already find its place.
    yield put(LocationStoreActions.addLocationJson({ data: locationJson }));
    yield put(A.getFoodListByDishSuccess({ dishId, offset, count: page.count, foodList: locationList }));
  },
  ({ dishId }) => dishId,
);

export const reads = [getDishById, getFoodListByDish];
