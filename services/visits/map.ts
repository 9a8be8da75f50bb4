import { PLACE_KINDS, placeIds, type PlaceRow } from '../places/data.ts';
import type { World } from '../world.ts';
import { visitsOf } from './data.ts';

/** How many places somebody has visited: all, by kind, and in how many countries. */
export function countPlaces(places: PlaceRow[]) {
  const count = (kind: PlaceRow['kind']) => places.filter((place) => place.kind === kind).length;
  const [where, food, drink, stay, spa] = PLACE_KINDS.map(count) as [number, number, number, number, number];
  const countCountry = new Set(places.map(({ location }) => location.country)).size;
  return { all: places.length, where, food, drink, stay, spa, countCountry };
}

/** What a shared map carries: what a stranger may know. */
export function describeVisits(world: World, userId: number) {
  const places = visitsOf({ world }, userId).map(({ place }) => place);
  return {
    myLocationCounter: countPlaces(places),
    hadCameLocations: places.map((place) => ({
      locationType: place.kind,
      ...placeIds(place),
      name: place.name,
      latitude: place.location.latitude,
      longitude: place.location.longitude,
    })),
  };
}
