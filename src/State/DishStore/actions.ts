/*
 * Defines the actions by which screens ask for a dish or its places and by which the routines
 * report back. Requests carry an optional callback; list answers repeat the dish and offset, so
 * the reducer knows which list and page they belong to.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ListEntry } from '../keyedList';
import type { Callback } from '../routine';
import type { DishRecord } from './formatters';

/** A place that serves the dish. */
export type DishFoodEntry = ListEntry & { foodId: number };
/**
 * A missing offset means the first page.
 */
type Page = { dishId: number; offset?: number };

const on = <Payload = void>(name: string) => createAction<Payload>(`DishStore/${name}`);

export const DishStoreActions = {
  addDishJson: on<{ data: Record<number, DishRecord> }>('addDishJson'),

  getDishByIdRequest: on<{ id: number } & Callback<DishRecord>>('getDishByIdRequest'),
  getDishByIdSuccess: on<{ data: DishRecord }>('getDishByIdSuccess'),
  getDishByIdFailure: on('getDishByIdFailure'),

  getFoodListByDishRequest: on<Page & Callback>('getFoodListByDishRequest'),
  getFoodListByDishSuccess: on<Page & { count: number; foodList: DishFoodEntry[] }>(
    'getFoodListByDishSuccess',
  ),
  getFoodListByDishFailure: on<Page>('getFoodListByDishFailure'),
};
