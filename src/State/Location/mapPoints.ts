/*
 * Turns the points of a map and of a region's top lists into flat records that name their place by
 * kind. Both paths share one helper that puts the id under its kind's field, so code that looks up
 * places by `foodId` or `whereId` can take these records as they are.
 */
import { LOCATION_KEY_ID, MAIN_LOCATION_TYPE, type LOCATION_TYPE } from '@/Config/places';
import type { ItemOf, ServerMapLocation, ServerTopPoints } from '@/Services/documents';
import { filterV2, mapV2 } from '@/Utils/lists';

import type { PlaceIds } from './kinds';
import type { MapLocationRecord, TopLocationLists, TopLocationRecord } from './records';

/**
 * Food with id 12 gives { foodId: 12 }. A kind without an entry in `LOCATION_KEY_ID` gives no id
 * field, and the spread then adds nothing.
 */
const toIds = (locationType: LOCATION_TYPE, id: number): PlaceIds =>
  locationType in LOCATION_KEY_ID ? { [LOCATION_KEY_ID[locationType as MAIN_LOCATION_TYPE]]: id } : {};

/** A hit that stands for a place, not for a region. */
type MapPlace = ServerMapLocation & { itemId: number };

export const formatMapLocation = (point: MapPlace): MapLocationRecord => {
  const { itemId: id, tableName, latitude, longitude } = point;
  // The server's table name in capitals serves as the kind: "food" with id 12 becomes FOOD and the
  // cache id "FOOD-12".
  const locationType = tableName.toUpperCase() as LOCATION_TYPE;
  return {
    locationType,
    locationMapType: tableName,
    cacheId: `${locationType}-${id}`,
    id,
    ...toIds(locationType, id),
    name: point.name ?? '',
    latitude,
    longitude,
  };
};

/**
 * Points whose `itemId` is null or 0 are dropped first, and the type guard lets the formatter rely
 * on a number.
 */
export const formatMapLocations = (points?: readonly ServerMapLocation[] | null) =>
  filterV2(points, (point): point is MapPlace => !!point.itemId).map(formatMapLocation);

type TopPoint = ItemOf<ServerTopPoints['where']> & { locationType: MAIN_LOCATION_TYPE };

export const formatTopLocation = ({ id, name, locationType, coordinates }: TopPoint): TopLocationRecord => ({
  id,
  name: name ?? '',
  locationType,
  ...toIds(locationType, id),
  latitude: coordinates?.latitude,
  longitude: coordinates?.longitude,
});

export const formatJsonTopLocation = (lists: Partial<ServerTopPoints>): TopLocationLists => {
  // The server's points do not carry their kind; it follows from the list they stand in and is
  // added here.
  const format = (points: ServerTopPoints['where'] | undefined, locationType: MAIN_LOCATION_TYPE) =>
    mapV2(points, (point) => formatTopLocation({ ...point, locationType }));
  return {
    topWhere: format(lists.where, MAIN_LOCATION_TYPE.WHERE),
    topFood: format(lists.food, MAIN_LOCATION_TYPE.FOOD),
    topDrink: format(lists.drink, MAIN_LOCATION_TYPE.DRINK),
    topStay: format(lists.stay, MAIN_LOCATION_TYPE.STAY),
  };
};
