import { Table } from '../table.ts';

export type DishRow = {
  id: number;
  name: string;
  description: string;
  mediaIds: number[];
  /** The places to eat that serve it. */
  foodIds: number[];
};

export const dishTables = () => ({ dishes: new Table<DishRow>() });
