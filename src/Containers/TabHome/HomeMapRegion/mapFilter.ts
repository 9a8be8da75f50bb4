/*
 * Turns what the user has chosen on the map into the filter of a places request. Kind and adId are
 * always sent; the visible area, the saved mark and the limits are spread in only when they apply,
 * so a condition that isn't met leaves no key behind.
 */
import { toFilterValue, type ChosenFilter } from '@/Components/ModalFilter/filterValues';
import { SEARCH_REVIEW_LOCATION, SEARCH_TYPE_LOCATION } from '@/Config/placeLists';
import type { LOCATION_KEY } from '@/Config/places';
import type { ValueOf } from '@/Config/valueOf';
import { LatLng, type Region } from '@/Utils/coordinates';

/** What the map is limited to. */
export const LOCATION_MAP_FILTER = { TOP: 'TOP', BOOKMARK: 'BOOKMARK', OTHER: 'OTHER' } as const;
export type LOCATION_MAP_FILTER = ValueOf<typeof LOCATION_MAP_FILTER>;
export type MapType = Exclude<LOCATION_KEY, 'spa'>;

type Asked = {
  adId: number;
  selectedMapType: MapType;
  /**
   * TOP adds nothing to the search, as that list is asked for by another request in useMapPlaces.
   */
  selectedFilter?: LOCATION_MAP_FILTER;
  otherFilter: ChosenFilter;
  /** What the map shows; without it the whole region is meant. */
  region?: Region;
};

/** The search for a region's places of one kind. */
export const toMapFilter = ({ adId, selectedMapType, selectedFilter, otherFilter, region }: Asked) => {
  // Worked out on each call but sent only under OTHER, where `point` goes out as minAveragePoint.
  const { point, minPrice, maxPrice } = toFilterValue(otherFilter);
  return {
    where: { tableName: selectedMapType },
    placeSearch: {
      adId,
      mode: SEARCH_TYPE_LOCATION.PLACES,
      ...(region && {
        coordinates: { latitude: region.latitude, longitude: region.longitude },
        distance: String(LatLng.getDiagonalDistanceOfMap(region)),
      }),
      ...(selectedFilter === LOCATION_MAP_FILTER.BOOKMARK && { reviewType: SEARCH_REVIEW_LOCATION.BOOKMARK }),
      ...(selectedFilter === LOCATION_MAP_FILTER.OTHER && { minAveragePoint: point, minPrice, maxPrice }),
    },
  };
};
