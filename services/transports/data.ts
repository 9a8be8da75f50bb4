import type { TransportType } from '../generated.ts';
import type { LocationRow } from '../places/data.ts';
import { Table } from '../table.ts';

/** A way to get to a region, or to get about in it. */
export type TransportRow = {
  id: number;
  type: Exclude<TransportType, 'ALL'>;
  name: string;
  description: string;
  createdAt: string;
  mediaIds: number[];
  location: LocationRow;
  minPrice?: number;
  maxPrice?: number;
  currencyId?: number;
  website?: string;
  phone?: string;
};

export const transportTables = () => ({ transports: new Table<TransportRow>() });
