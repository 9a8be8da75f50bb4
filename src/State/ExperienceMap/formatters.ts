import { LOCATION_KEY, MAIN_LOCATION_TYPE } from '@/Config/places';
import type { GET_PLACES_BY_ID, ResultOf } from '@/Services/documents';
import { mapV2 } from '@/Utils/lists';

import { formatLocationDetail, type LocationDetailRecord } from '../Location/detail';
import { createLocationTable } from '../Location/placeLists';

type Answer = ResultOf<typeof GET_PLACES_BY_ID>['getPlacesByIds'];

/** The places of a map: all, and those of each kind. */
export type MapPlaces = Record<LOCATION_KEY | 'all', LocationDetailRecord[]>;

const { WHERE, DRINK, FOOD, STAY, SPA } = MAIN_LOCATION_TYPE;
/** The order of the kinds in the list of all places. */
const ORDER = [WHERE, DRINK, FOOD, STAY, SPA];

export const formatMapPlaces = (answer: Answer) => {
  const data: MapPlaces = { all: [], where: [], drink: [], food: [], stay: [], spa: [] };
  const locationJson = createLocationTable();
  for (const kind of ORDER) {
    const key = LOCATION_KEY[kind];
    const places = mapV2(answer[key], (place) => formatLocationDetail(place, kind));
    data[key] = places;
    data.all.push(...places);
    for (const place of places) locationJson[kind][place.id] = place;
  }
  return { data, locationJson };
};
