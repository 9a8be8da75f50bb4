import { LOCATION_KEY_ID, type MAIN_LOCATION_TYPE } from '@/Config/places';
import {
  GET_TOP_DRINK,
  GET_TOP_FOOD,
  GET_TOP_STAY,
  GET_TOP_WHERE,
  TOP_SUGGESTION_RESPONSE_TYPE,
  type ServerTopPlace,
} from '@/Services/documents';
import { mapV2 } from '@/Utils/lists';

import { formatPicture } from '../picture';
import type { PlaceIds } from './kinds';
import type { LocationRecord, TopSuggestionResult } from './records';

/** The query for places of one kind that are like another one, and the field under which it answers. */
const SOURCES = {
  WHERE: { api: GET_TOP_WHERE, response: TOP_SUGGESTION_RESPONSE_TYPE.WHERE },
  STAY: { api: GET_TOP_STAY, response: TOP_SUGGESTION_RESPONSE_TYPE.STAY },
  DRINK: { api: GET_TOP_DRINK, response: TOP_SUGGESTION_RESPONSE_TYPE.DRINK },
  FOOD: { api: GET_TOP_FOOD, response: TOP_SUGGESTION_RESPONSE_TYPE.FOOD },
  SPA: undefined,
};
export const getApiTopSuggestion = (locationType: MAIN_LOCATION_TYPE) => SOURCES[locationType];

/** A place of a top list. */
export const formatTopPlace = (place: ServerTopPlace, locationType: MAIN_LOCATION_TYPE): LocationRecord => {
  const ids: PlaceIds = { [LOCATION_KEY_ID[locationType]]: place.id };
  return {
    locationType,
    id: place.id,
    ...ids,
    name: place.name ?? '',
    totalReview: place.totalReview ?? 0,
    averagePoint: place.averagePoint ?? 0,
    minPrice: place.minPrice,
    maxPrice: place.maxPrice,
    currencyId: place.currencyId,
    isFree: place.isFree,
    latitude: place.coordinates?.latitude,
    longitude: place.coordinates?.longitude,
    ...formatPicture(place.mediaContents),
    isVisited: !!place.isVisited,
    isSaved: !!place.isBookmarked,
  };
};

/** The place that the list is for stands among the records, but not in its own list. */
export const formatTopSuggestionLocation = (
  places: readonly ServerTopPlace[] | null | undefined,
  locationType: MAIN_LOCATION_TYPE,
  forId: number | string,
): TopSuggestionResult => ({
  locationJson: Object.fromEntries(mapV2(places, (place) => [place.id, formatTopPlace(place, locationType)])),
  locationList: mapV2(places, ({ id }, indexAnimation) => ({ id, indexAnimation })).filter(
    ({ id }) => String(id) !== String(forId),
  ),
});
