/*
 * Declares the parameters of the home routes and, for pages that take some, which of them decide
 * whether two screens show the same. The entries are spread into the one route table, where
 * `describeRoute` turns a page's answer into text. Tasks give no answer of their own, so their
 * text is empty.
 */
import type { LIST_MORE_HOME_REGION_TYPE, TITLE_TOP_LIST } from '@/Config/homeRegion';
import type { LOCATION_KEY, MAIN_LOCATION_TYPE } from '@/Config/places';
import type { TRANSPORT_TYPE } from '@/Config/transport';
import type { TextKey } from '@/Locales';
import type { Coordinate } from '@/Utils/coordinates';

import { page, task } from './kinds';

type OfRegion = { /** The region. */ adId: number };
/**
 * `provinceName` and `initRegion` stay out of it: region 5 is described as "5" whatever the map
 * shows first.
 */
const region = ({ adId }: OfRegion) => adId;

type RegionParams = OfRegion & {
  provinceName: string;
  /** What the map shows first. */
  initRegion?: Coordinate & { latitudeDelta: number; longitudeDelta: number };
};
/** The best lists of one kind of places in a region. */
type TopPlaces = OfRegion & {
  /**
   * Upper-case forms of the place keys, limited to those that `TITLE_TOP_LIST` has as well.
   */
  type: Uppercase<LOCATION_KEY> & keyof typeof TITLE_TOP_LIST;
  pageTitle: TextKey;
};
/** Events, stores or means of transport. */
type OfKind = OfRegion & { type: LIST_MORE_HOME_REGION_TYPE };
/** In the user's own currency. */
type LocationFilterParams = {
  initMinAveragePoint?: number;
  initMinPrice?: number;
  initMaxPrice?: number;
  /**
   * Gets all three numbers, although each initial value may be missing.
   */
  onSelectValue?: (values: { minAveragePoint: number; minPrice: number; maxPrice: number }) => void;
};

/**
 * A list is joined with commas and a missing value leaves its place empty: region 5 without a
 * transport type gives "5,". What is left out of the answer, such as `pageTitle`, does not tell
 * two screens apart.
 */
export const homeRoutes = {
  HOME_SEARCH: task(),
  HOME_MAP_COUNTRY: page(),
  HOME_MAP_REGION: page<RegionParams>(region),
  HOME_MAP_TOP_MORE: page<TopPlaces>(({ adId, type }) => [adId, type]),
  HOME_MAP_TOP_DETAIL: page<TopPlaces & { topId: number; topTitle: string }>(({ topId }) => topId),
  HOME_MAP_LIST_MORE: page<OfKind & { pageTitle: TextKey }>(({ adId, type }) => [adId, type]),
  HOME_MAP_TRANSPORT_LIST: page<OfRegion & { selectedTransportType?: TRANSPORT_TYPE }>(
    ({ adId, selectedTransportType }) => [adId, selectedTransportType],
  ),
  HOME_MAP_SPA_LIST_MORE: page<OfRegion>(region),
  HOME_MAP_GOODS_LIST_MORE: page<OfRegion>(region),
  HOME_MAP_WEATHER: page(),
  REGION_SUGGESTION_DETAIL: page<OfKind & { id: number }>(({ type, id }) => [type, id]),
  LOCATION_FILTER: task<LocationFilterParams>(),

  LOCATION_AROUND_LIST: page<{ coordinates: Coordinate }>(({ coordinates: { latitude, longitude } }) => [
    latitude,
    longitude,
  ]),
  LOCATION_AROUND_BY_TYPE_LIST: page<{ coordinates: Coordinate; locationType: MAIN_LOCATION_TYPE }>(
    ({ coordinates: { latitude, longitude }, locationType }) => [latitude, longitude, locationType],
  ),
  LOCATION_FAMOUS_LIST: page(),
  LOCATION_FAVORITE_LIST: page(),
  PLACE_MUST_STAY_LIST: page(),
  DISH_MUST_TRY_LIST: page(),
  DISH_DETAIL: page<{ id: number }>(({ id }) => id),
};
