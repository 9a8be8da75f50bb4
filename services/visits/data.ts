import { isAbout, placeIds, type PlaceIds, type PlaceRow } from '../places/data.ts';
import { Table } from '../table.ts';
import type { World } from '../world.ts';

/** Somebody was at a place: one row for each user and place. */
export type VisitRow = PlaceIds & { id: number; userId: number; createdAt: string };

export const visitTables = () => ({ visits: new Table<VisitRow>() });

export const hasVisited = (world: World, userId: number, place: PlaceRow | undefined) =>
  !!place && !!world.visits.find((row) => row.userId === userId && isAbout(row, place));

/** How many metres away somebody may stand and still be at a place. */
export const NEAR_ENOUGH = 300;

export function addVisit(world: World, userId: number, place: PlaceRow) {
  if (!hasVisited(world, userId, place))
    world.visits.add({ userId, createdAt: new Date().toISOString(), ...placeIds(place) });
}
