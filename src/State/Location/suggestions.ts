/*
 * Splits the server's top places into full records for the store of places and a list of ids for
 * the suggestions. Ids are compared as text, so forId may be a number or a string. The index is
 * taken before the place itself is left out: for places 5, 8 and 9 and forId '8', the list holds 5
 * and 9 with indexAnimation 0 and 2.
 */
import { LOCATION_KEY_ID, type MAIN_LOCATION_TYPE } from '@/Config/places';
import type { ServerTopPlace } from '@/Services/documents';
import { mapV2 } from '@/Utils/lists';

import { formatPicture } from '../picture';
import type { PlaceIds } from './kinds';
import type { LocationRecord, TopSuggestionResult } from './records';

/** A place of a top list. */
export const formatTopPlace = (place: ServerTopPlace, locationType: MAIN_LOCATION_TYPE): LocationRecord => {
  // The field's name depends on the kind, hence the computed key; the record carries the id here
  // and as a plain id.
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
