import type { AccessType } from '../generated.ts';
import { isAbout, placeIds, type PlaceLink, type PlaceRow } from '../places/data.ts';
import { visiblePlace } from '../places/visible.ts';
import { Table } from '../table.ts';
import { follows, isBlockBetween } from '../users/data.ts';
import type { Context, World } from '../world.ts';

/** Somebody was at a place: one row for each user and place. */
export type VisitRow = PlaceLink & {
  id: number;
  userId: number;
  createdAt: string;
  /** Who else may know of it; everybody when it is missing. */
  accessType?: AccessType;
};

export const visitTables = () => ({ visits: new Table<VisitRow>() });

const findVisit = (world: World, userId: number, place: PlaceRow) =>
  world.visits.find((row) => row.userId === userId && isAbout(row, place));

export const hasVisited = (world: World, userId: number, place: PlaceRow | undefined) =>
  !!place && !!findVisit(world, userId, place);

/** How many metres away somebody may stand and still be at a place. */
export const NEAR_ENOUGH = 300;

/** A second visit is the first one again. */
export const addVisit = (world: World, userId: number, place: PlaceRow, accessType?: AccessType) =>
  findVisit(world, userId, place) ??
  world.visits.add({ userId, createdAt: new Date().toISOString(), accessType, ...placeIds(place) });

function canKnow({ world, viewer }: Context, { userId, accessType = 'PUBLIC' }: VisitRow) {
  if (viewer?.id === userId) return true;
  if (isBlockBetween(world, viewer?.id, userId)) return false;
  return accessType === 'PUBLIC' || (accessType === 'FOLLOW' && follows(world, viewer?.id, userId));
}

/** The visits of somebody that the viewer may know of, each with its place. */
export const visitsOf = (context: Context, id: number) =>
  context.world.visits
    .where((visit) => visit.userId === id && canKnow(context, visit))
    .flatMap((visit) => {
      const place = visiblePlace(context, visit);
      return place ? { visit, place } : [];
    });
