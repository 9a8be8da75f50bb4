/*
 * Brings places and regions into one shape, so that a search can filter and sort them together,
 * and turns what it finds into the hits that go out. Each `Candidate` carries its untouched row
 * beside the common fields, and `showHit` reads pictures and kind from there.
 */
import type { BaseCoordinates, PlaceKind, ResolversTypes, TableName } from '../generated.ts';
import { showMediaList } from '../media/data.ts';
import type { RegionRow } from '../regions/data.ts';
import type { World } from '../world.ts';
import { PLACE_KINDS, type PlaceRow } from './data.ts';
import { distance } from './distance.ts';
import type { Findable } from './filter.ts';

/** A place or a region among all that a search goes through. */
export type Candidate = Findable & {
  table: TableName;
  row: PlaceRow | RegionRow;
  place?: PlaceRow;
  region?: RegionRow;
};

export const REGIONS = 'administrativedivisions';
export const tableOf = (kind: PlaceKind) => kind.toLowerCase() as TableName;
/**
 * The length and order of this list are part of `hitId`: with six tables, row 7 of the third gets
 * 7 * 6 + 2 = 44. Adding or moving a table changes the ids of hits.
 */
export const TABLES: TableName[] = [...PLACE_KINDS.map(tableOf), REGIONS];

export const ofPlace = (place: PlaceRow): Candidate => ({
  ...place,
  table: tableOf(place.kind),
  row: place,
  place,
});

export function ofRegion(world: World, region: RegionRow): Candidate {
  const { id, name, level, latitude, longitude, parentId } = region;
  const country = world.regions.get(parentId)?.name;
  const address = level === 1 ? { country: name } : { country, areaLevel1: name };
  // A region counts as lying in itself, so `isIn` finds it by its own id and by its parent's.
  const location = { id, regionId: id, latitude, longitude, ...address };
  return {
    name,
    createdAt: new Date(world.start).toISOString(),
    location,
    table: REGIONS,
    row: region,
    region,
  };
}

/** A hit has an id of its own: a sight and a restaurant may share theirs, and lists drop doubles by it. */
export const hitId = ({ table, row }: Candidate) => row.id * TABLES.length + TABLES.indexOf(table);

export function showHit(
  world: World,
  candidate: Candidate,
  from?: BaseCoordinates | null,
): ResolversTypes['PlaceHit'] {
  const { table, name, row, place, region, location } = candidate;
  // Without a starting point this is Infinity, which goes out as null.
  const metres = from ? distance(location, from) : Infinity;
  return {
    ...location,
    id: hitId(candidate),
    itemId: place?.id,
    tableName: table,
    name,
    distance: Number.isFinite(metres) ? Math.round(metres) : null,
    adId: location.regionId,
    adLevel: region?.level,
    adCode: world.regions.get(location.regionId)?.code,
    mediaContents: showMediaList(world, row.mediaIds),
    ...(place && { [table]: place }),
  };
}
