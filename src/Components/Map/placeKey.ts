import { LOCATION_ID_KEY_LIST } from '@/Config/places';
import { getPlaceKey, type PlaceIds } from '@/State/Location';
import { LatLng, type Point } from '@/Utils/coordinates';

import type { MapPlace, MapProps } from './types';

/** The same for all records of one place, whatever their own ids are. */
export const toPlaceKey = (place: MapPlace) => {
  const { id, locationType } = getPlaceKey(place);
  return id ? `${locationType}-${id}` : `${place.locationType}-${place.id}`;
};

/** Only what names the place. */
export const readIds = (place: MapPlace): PlaceIds =>
  Object.fromEntries(LOCATION_ID_KEY_LIST.filter((key) => place[key]).map((key) => [key, place[key]]));

/** What the map is about. */
export const readPoints = ({ coordinates, data }: MapProps) =>
  LatLng.getValidCoordinates<Point>(coordinates ?? data);
