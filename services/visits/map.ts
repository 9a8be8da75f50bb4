import { findPlace, PLACE_KINDS, placeIds } from '../places/data.ts';
import type { World } from '../world.ts';

/** How many places somebody has visited: all, by kind, and in how many countries. */
export function countVisits(world: World, userId: number) {
  const places = visitedPlaces(world, userId);
  const byKind = PLACE_KINDS.map((kind) => [
    kind.toLowerCase(),
    places.filter((place) => place.kind === kind).length,
  ]);
  const countries = new Set(places.map(({ location }) => location.country));
  return { all: places.length, ...Object.fromEntries(byKind), countCountry: countries.size };
}

const visitedPlaces = (world: World, id: number) =>
  world.visits.where(({ userId }) => userId === id).flatMap((visit) => findPlace(world, visit) ?? []);

/** What a shared map carries. */
export const describeVisits = (world: World, userId: number) => ({
  myLocationCounter: countVisits(world, userId),
  hadCameLocations: visitedPlaces(world, userId).map((place) => ({
    locationType: place.kind,
    ...placeIds(place),
    name: place.name,
    latitude: place.location.latitude,
    longitude: place.location.longitude,
  })),
});
