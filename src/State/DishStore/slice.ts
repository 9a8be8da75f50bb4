/*
 * Holds dishes by id and, for each dish, the list of places that serve it with a loading flag and
 * a total. Dish records are merged into the table, while list requests, answers and failures go
 * through one keyedList helper under the dish id. The selectors return fallbacks for ids not yet
 * loaded.
 */
import { createReducer, current } from '@reduxjs/toolkit';

import { DISH_STORE_PERSIST_KEY } from '@/Config/storageKeys';

import { keepRecent } from '../boundedStorage';
import { keyedList, noEntries } from '../keyedList';
import { mergeRecords } from '../mergeRecords';
import { persistSlice } from '../persistence';
import { DishStoreActions as A, type DishFoodEntry } from './actions';
import type { DishRecord } from './formatters';

const initialState = {
  dishJson: {} as Record<number, DishRecord>,
  /* By dish. */
  foodListByDish: {} as Record<number, DishFoodEntry[]>,
  foodListByDishLoading: {} as Record<number, boolean>,
  foodListByDishTotal: {} as Record<number, number>,
};
type DishStoreState = typeof initialState;

/**
 * The limit handed to keepRecent, separately for dishes and for food lists.
 */
const MAX_STORED = 100;

const foods = keyedList<DishStoreState, DishFoodEntry>({
  list: 'foodListByDish',
  loading: 'foodListByDishLoading',
  total: 'foodListByDishTotal',
});

/**
 * Must be called with a draft inside a reducer: current throws on a plain object. It hands
 * mergeRecords a plain snapshot instead of the draft.
 */
const keepDishes = (state: DishStoreState, dishes: Record<number, DishRecord>) => {
  state.dishJson = mergeRecords(current(state.dishJson), dishes);
};

/**
 * Offset 0 and a missing offset both mark a first page; offset 10 marks a following one.
 */
const dishes = createReducer(initialState, (builder) =>
  builder
    .addCase(A.addDishJson, (state, { payload }) => keepDishes(state, payload.data))
    .addCase(A.getDishByIdSuccess, (state, { payload: { data } }) => keepDishes(state, { [data.id]: data }))
    .addCase(A.getFoodListByDishRequest, (state, { payload }) => foods.request(state, payload.dishId))
    .addCase(A.getFoodListByDishSuccess, (state, { payload: { dishId, offset, foodList, count } }) =>
      foods.success(state, dishId, { isFirst: !offset, data: foodList, total: count }),
    )
    .addCase(A.getFoodListByDishFailure, (state, { payload }) => foods.failure(state, payload.dishId)),
);

/**
 * Loading flags and totals are not among the persisted keys, so a flag is not stored as true while
 * a request is under way.
 */
export const DishStoreReducer = persistSlice(DISH_STORE_PERSIST_KEY, ['dishJson', 'foodListByDish'], dishes, {
  dishJson: keepRecent(MAX_STORED),
  foodListByDish: keepRecent(MAX_STORED),
});

type Store = { dishStore: DishStoreState };

/**
 * One shared object, so that an unknown dish gives the same reference on each read and does not
 * cause needless renders.
 */
const noDish: Partial<DishRecord> = {};

export const DishStoreSelectors = {
  selectDishById:
    (id: number) =>
    ({ dishStore }: Store): Partial<DishRecord> =>
      dishStore.dishJson[id] ?? noDish,
  selectFoodListByDish:
    (id: number) =>
    ({ dishStore }: Store): readonly DishFoodEntry[] =>
      dishStore.foodListByDish[id] ?? noEntries,
  selectFoodListByDishLoading:
    (id: number) =>
    ({ dishStore }: Store) =>
      dishStore.foodListByDishLoading[id] ?? false,
  selectFoodListByDishTotal:
    (id: number) =>
    ({ dishStore }: Store) =>
      dishStore.foodListByDishTotal[id] ?? 0,
};
