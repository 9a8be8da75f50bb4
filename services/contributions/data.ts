import type { PlaceKind } from '../generated.ts';
import type { PlaceRow } from '../places/data.ts';
import { Table } from '../table.ts';
import type { World } from '../world.ts';

/** A change of an accepted place that waits for approval; until then everybody sees the place as it was. */
export type PlaceChangeRow = {
  id: number;
  kind: PlaceKind;
  placeId: number;
  createdAt: string;
  /** The place as its contributor wants it. */
  wanted: PlaceRow;
};

export const contributionTables = () => ({ placeChanges: new Table<PlaceChangeRow>() });

export const changeOf = ({ placeChanges }: World, { kind, id }: PlaceRow) =>
  placeChanges.find((change) => change.kind === kind && change.placeId === id);
