/*
 * Turns server answers into what the home state holds: cards for famous places, and the lists,
 * totals and records of the places around. The cards are complete in themselves, while the lists
 * around hold entries whose records are returned beside them for the location store.
 */
import { MAIN_LOCATION_TYPE } from '@/Config/places';
import type { GET_OVERVIEW_LOCATION_AROUND_QUERY, ResultOf, ServerFamousPlace } from '@/Services/documents';
import { getImageFromMediaContent } from '@/Utils/images';
import { mapV2 } from '@/Utils/lists';

import { createLocationTable, formatLocationFromSearchPlaces } from '../Location/placeLists';
import type { LocationListEntry } from '../Location/records';
import type { ByKind } from './actions';

export const formatLocationFamous = (places?: readonly ServerFamousPlace[] | null) =>
  mapV2(places, ({ adId, name, latitude, longitude, mediaContents }, indexAnimation) => {
    const { url, urlBlur } = getImageFromMediaContent(mediaContents);
    return {
      /** Lists need a member `id`: here it is the region's. */
      id: adId,
      adId,
      name,
      picture: url,
      pictureBlur: urlBlur,
      indexAnimation,
      latitude,
      longitude,
    };
  });
/**
 * Derived from the formatter, so a field changed there also changes the type of the list in the
 * state and of its success action.
 */
export type FamousPlaceCard = ReturnType<typeof formatLocationFamous>[number];

type Overview = ResultOf<typeof GET_OVERVIEW_LOCATION_AROUND_QUERY>;

/** The lists of all kinds, each with how many places there are, and the places themselves. */
export const formatLocationAround = (answer: Overview) => {
  // The keys must equal the values of `MAIN_LOCATION_TYPE`, because the loop looks each answer up
  // by kind.
  const found = {
    WHERE: answer.searchWhere,
    FOOD: answer.searchFood,
    DRINK: answer.searchDrink,
    STAY: answer.searchStay,
    SPA: answer.searchSpa,
  };
  // The casts hold only because the loop below fills every kind before the tables are returned.
  const dataJson = {} as ByKind<LocationListEntry[]>;
  const totalJson = {} as ByKind<number>;
  const locationJson = createLocationTable();
  for (const kind of Object.values(MAIN_LOCATION_TYPE)) {
    const { count, data } = found[kind];
    const places = formatLocationFromSearchPlaces(data);
    dataJson[kind] = places.locationList;
    totalJson[kind] = count;
    // Each answer yields a table for all kinds, of which only the part of its own kind is taken;
    // assigning the whole table would overwrite the kinds already done.
    locationJson[kind] = places.locationJson[kind];
  }
  return { dataJson, totalJson, locationJson };
};
