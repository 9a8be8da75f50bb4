import type { PlaceKind, PlaceSearchFilter, Resolvers } from '../generated.ts';
import { page } from '../list.ts';
import type { Context, World } from '../world.ts';
import { isAbout, PLACE_KINDS, type PlaceRow } from './data.ts';
import { distance } from './distance.ts';
import { averagePoint } from './fields.ts';
import { findAmong } from './filter.ts';
import { hitId, ofPlace, ofRegion, REGIONS, showHit, tableOf, TABLES, type Candidate } from './hits.ts';
import { isAccepted, isOwnPlace } from './visible.ts';

/** The places that lists show to the viewer: what is closed is left out. */
const listedPlaces = (context: Context, kind: PlaceKind, withOwn = false) =>
  context.world.places[kind].where(
    (place) => !place.blockedAt && (isAccepted(place) || (withOwn && isOwnPlace(context, place))),
  );

function isOfViewer({ world, viewer }: Context, place: PlaceRow, { placeSearch }: PlaceSearchFilter) {
  const type = placeSearch?.reviewType;
  if (!type || type === 'ALL') return true;
  const marks = type === 'BOOKMARK' ? world.bookmarks : world.visits;
  return marks.all().some((row) => row.userId === viewer?.id && isAbout(row, place));
}

/** The places of one kind that match a search, in its order. */
export function findPlaces(context: Context, kind: PlaceKind, filter: PlaceSearchFilter) {
  const places = listedPlaces(context, kind).filter((place) => isOfViewer(context, place, filter));
  return findAmong(context.world, places, filter, (place) => averagePoint(context.world, place));
}

const findHits = (world: World, candidates: Candidate[], filter: PlaceSearchFilter) =>
  findAmong(world, candidates, filter, ({ place }) => averagePoint(world, place));

/** Metres: as far as the app's filter reaches, which sends no distance at its end. */
const AROUND = 50_000;

/**
 * What is around a point when nobody says how far. That counts from the nearest one, so that somebody far from
 * all places finds some too.
 */
function keepAround(candidates: Candidate[], { placeSearch }: PlaceSearchFilter) {
  const { coordinates, distanceUnlimited, distance: asked } = placeSearch ?? {};
  if (!coordinates || distanceUnlimited || Number(asked)) return candidates;
  const metres = candidates.map(({ location }) => distance(location, coordinates));
  const reach = Math.min(...metres) + AROUND;
  return candidates.filter((_, index) => metres[index] <= reach);
}

/** The tables that a filter names in either of two ways; without any of them all are meant. */
function tablesOf({ where, placeSearch }: PlaceSearchFilter) {
  const { tableName, mode } = placeSearch ?? {};
  return TABLES.filter(
    (table) =>
      (!where?.tableName || table === where.tableName) &&
      (!tableName?.length || tableName.includes(table)) &&
      (mode !== 'PLACES' || table !== REGIONS) &&
      (mode !== 'ADMINISTRATIVE_DIVISIONS' || table === REGIONS),
  );
}

export const placeSearchResolvers: Resolvers = {
  Query: {
    searchPlaces(_, { filter }, context) {
      const { world } = context;
      const { minAdLevel, maxAdLevel, coordinates } = filter.placeSearch ?? {};
      const tables = tablesOf(filter);
      const places = PLACE_KINDS.filter((kind) => tables.includes(tableOf(kind)))
        .flatMap((kind) => listedPlaces(context, kind))
        .filter((place) => isOfViewer(context, place, filter));
      const regions = world.regions.where(
        ({ level }) =>
          tables.includes(REGIONS) && level >= (minAdLevel ?? 1) && level <= (maxAdLevel ?? Infinity),
      );
      const candidates = [...regions.map((region) => ofRegion(world, region)), ...places.map(ofPlace)];
      const found = findHits(world, keepAround(candidates, filter), filter);
      // A map asks for all of its area.
      const { count, data } = page(found, { ...filter, limit: filter.limit ?? found.length });
      return { count, data: data.map((each) => showHit(world, each, coordinates)) };
    },

    searchTavuroLocations(_, { filter }, context) {
      const { world } = context;
      const withOwn = !!filter.includeMyLocationRequested;
      const places = PLACE_KINDS.flatMap((kind) => listedPlaces(context, kind, withOwn));
      const found = findHits(world, places.map(ofPlace), { placeSearch: { q: filter.q } });
      const { count, data } = page(found, filter);
      return { count, data: data.map((each) => showHit(world, each)) };
    },

    /** The addresses of regions and places; the database alone holds only places. */
    locationSearch(_, { locationSearch }, context) {
      const { world } = context;
      const { q, onlyDatabase } = locationSearch ?? {};
      const places = PLACE_KINDS.flatMap((kind) => listedPlaces(context, kind));
      const regions = onlyDatabase ? [] : world.regions.all();
      const candidates = [...regions.map((region) => ofRegion(world, region)), ...places.map(ofPlace)];
      const { count, data } = page(findHits(world, candidates, { placeSearch: { q } }), locationSearch ?? {});
      return {
        count,
        data: data.map((each) => ({ ...each.location, id: hitId(each), name: each.name })),
      };
    },
  },
};
