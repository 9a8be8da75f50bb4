/*
 * Flattens a waiting change, its wanted place and that place's location into one answer.
 */
import type { ResolversTypes } from '../generated.ts';
import { showMediaList } from '../media/data.ts';
import type { World } from '../world.ts';
import type { PlaceChangeRow } from './data.ts';

/** A change that waits, with the members of the place as they are to become. */
export function showChange(
  world: World,
  { id, createdAt, kind, placeId, wanted }: PlaceChangeRow,
): ResolversTypes['LocationRequestsWithRelationsGraphql'] {
  const { location, mediaIds, types, listURL, ...place } = wanted;
  const servesFood = kind === 'FOOD' || kind === 'DRINK';
  // The order of the spreads matters: place and location both bring an id, and the id of the
  // change must replace them. The other two stay readable as checkInLocationId and locationId.
  return {
    ...place,
    ...location,
    id,
    createdAt,
    menuURL: servesFood ? listURL : undefined,
    priceListURL: servesFood ? undefined : listURL,
    typeOfFood: kind === 'FOOD' ? types : undefined,
    typeOfDrink: kind === 'DRINK' ? types : undefined,
    typeOfStay: kind === 'STAY' ? types : undefined,
    verifyStatus: 'EDIT_REQUESTED',
    locationId: location.id,
    checkInLocationType: kind,
    checkInLocationId: placeId,
    mediaContentIds: mediaIds,
    mediaContents: showMediaList(world, mediaIds),
  };
}
