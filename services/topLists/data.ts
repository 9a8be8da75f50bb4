import type { PlaceKind } from '../generated.ts';
import { Table } from '../table.ts';

/** Places of one kind that a region is known for, the best first. */
export type TopListRow = {
  id: number;
  /** The province. */
  regionId: number;
  kind: PlaceKind;
  name: string;
  mediaId: number;
  placeIds: number[];
};

export const topListTables = () => ({ topLists: new Table<TopListRow>() });
