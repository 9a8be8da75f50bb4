import type { LocationRow } from '../places/data.ts';
import { Table } from '../table.ts';

/** A place that somebody keeps for themselves: nobody else ever reads it. */
export type PersonalPlaceRow = {
  id: number;
  userId: number;
  name: string;
  description: string;
  createdAt: string;
  updatedAt: string;
  mediaIds: number[];
  location: LocationRow;
};

export const personalPlaceTables = () => ({ personalPlaces: new Table<PersonalPlaceRow>() });
