import { Table } from '../table.ts';

export type EventRow = {
  id: number;
  /** The province. */
  regionId: number;
  name: string;
  description: string;
  address: string;
  /** D/M/YYYY, or D/M for every year. */
  start: string;
  end: string;
  /** "HH:mm" */
  openAt?: string;
  closeAt?: string;
  mediaIds: number[];
  minPrice?: number;
  maxPrice?: number;
  currencyId?: number;
  isFree?: boolean;
};

export const eventTables = () => ({ festivals: new Table<EventRow>() });
