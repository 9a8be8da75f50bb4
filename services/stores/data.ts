import type { LocationRow } from '../places/data.ts';
import { Table } from '../table.ts';

/** A shop or market of a region. */
export type StoreRow = {
  id: number;
  name: string;
  description: string;
  createdAt: string;
  mediaIds: number[];
  location: LocationRow;
  minPrice?: number;
  maxPrice?: number;
  currencyId?: number;
  /** "HH:mm" */
  openAt?: string;
  closeAt?: string;
  website?: string;
  phone?: string;
};

export const storeTables = () => ({ stores: new Table<StoreRow>() });
