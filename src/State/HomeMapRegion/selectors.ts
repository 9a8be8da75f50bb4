/*
 * Reads the region slice for the screens. A selector takes its ids first and returns a function of
 * the store; where nothing is held it falls back to a shared empty value, or to false, 0 or
 * undefined. Lists that are joined or filtered go through memoized helpers and so keep their
 * identity until the lists they are made from change.
 */
import { weakMapMemoize } from '@reduxjs/toolkit';

import { LOCATION_KEY, type MAIN_LOCATION_TYPE } from '@/Config/places';

import { noEntries } from '../keyedList';
import type { LocationListEntry, MapLocationRecord, TopLocationRecord } from '../Location/records';
import type { ReviewEntry as PostEntry } from '../reviewLists';
import { getTopListDataByLocationType, type TopSimpleCard, type WeatherDayRow } from './formatters';
import { getMarkerKey, getSuggestionKey, type HomeMapRegionState, type RegionEntry } from './slice';

type Store = { homeMapRegion: HomeMapRegionState };
type Markers = readonly (MapLocationRecord | TopLocationRecord)[];

/** A map that holds this many markers of a kind asks for no more. */
const MAX_MARKERS = 10_000;

/**
 * One shared object rather than a new `{}` on each read: getTopListDataByLocationType remembers
 * its answers by the region object, so a new one would miss every time.
 */
const noRegion: RegionEntry = {};

const TOP_MARKERS = {
  [LOCATION_KEY.WHERE]: 'topWhere',
  [LOCATION_KEY.DRINK]: 'topDrink',
  [LOCATION_KEY.FOOD]: 'topFood',
  [LOCATION_KEY.STAY]: 'topStay',
} as const;
type MapType = keyof typeof TOP_MARKERS;
/**
 * String keys keep the order they are written in, so the lists reach `join` in the same order each
 * time and hit its cache.
 */
const MAP_TYPES = Object.keys(TOP_MARKERS) as MapType[];

type OnMap = { adId: number; showTop?: boolean; mapLocationType?: LOCATION_KEY };

/* The same list for the same lists, so that nothing is drawn anew for it. */
const join = weakMapMemoize((...lists: Markers[]): Markers => lists.flat());
const without = weakMapMemoize((lists: readonly TopSimpleCard[], topId: number) =>
  lists.filter(({ id }) => id !== topId),
);

/**
 * Until the first answer comes the entry holds at most `provinceName`, so readers must expect the
 * other fields to be missing.
 */
const selectRegionData =
  (adId: number) =>
  ({ homeMapRegion }: Store) =>
    homeMapRegion.regionDataJson[adId] ?? noRegion;

export const HomeMapRegionSelectors = {
  selectRegionData,
  selectRegionLoading:
    (adId: number) =>
    ({ homeMapRegion }: Store) =>
      homeMapRegion.regionDataLoading[adId] ?? false,
  selectTopEventFestival: (adId: number) => (store: Store) =>
    selectRegionData(adId)(store).event ?? noEntries,

  /** The places of a top list. */
  selectTopDetailById:
    (topId: number) =>
    ({ homeMapRegion }: Store): readonly LocationListEntry[] =>
      homeMapRegion.topDataJson[topId] ?? noEntries,
  selectTopDataByLocationType: (adId: number, kind: MAIN_LOCATION_TYPE) => (store: Store) =>
    getTopListDataByLocationType(selectRegionData(adId)(store), kind),
  /** The other top lists of the same kind. */
  selectAnotherTopData: (adId: number, kind: MAIN_LOCATION_TYPE, topId: number) => (store: Store) =>
    without(getTopListDataByLocationType(selectRegionData(adId)(store), kind).topList, topId),

  selectRegionWeatherData:
    (adId: number) =>
    ({ homeMapRegion }: Store): readonly WeatherDayRow[] =>
      homeMapRegion.weatherDataJson[adId] ?? noEntries,
  selectWeatherLoading:
    (adId: number) =>
    ({ homeMapRegion }: Store) =>
      homeMapRegion.weatherDataLoading[adId] ?? false,

  /** Without a kind the markers of all four are meant. */
  selectMapLocationsByAdId:
    ({ adId, showTop, mapLocationType }: OnMap) =>
    ({ homeMapRegion }: Store) => {
      const tops = homeMapRegion.topLocationsJson[adId];
      // The reducer files markers under names from TABLE_NAME while this reads with LOCATION_KEY,
      // so both must spell the four kinds alike. The top markers lie in one object for each
      // region, the others in a table by region and kind.
      const markersOf = (type: MapType): Markers | undefined =>
        showTop ? tops?.[TOP_MARKERS[type]] : homeMapRegion.mapLocationJson[getMarkerKey(adId, type)];
      const types = MAP_TYPES.filter((type) => !mapLocationType || type === mapLocationType);
      // A kind that isn't loaded yet counts as empty: with 2 drink and 3 food markers held, the
      // result is those 5, drinks first. A kind outside the four, such as SPA, leaves no types and
      // gives an empty list.
      return join(...types.map((type) => markersOf(type) ?? noEntries));
    },
  /** How many markers of a kind the map may hold, once it holds any. */
  selectMapLocationsCountByAdId:
    (adId: number, mapLocationType: LOCATION_KEY) =>
    ({ homeMapRegion }: Store) =>
      homeMapRegion.mapLocationJson[getMarkerKey(adId, mapLocationType)] ? MAX_MARKERS : undefined,

  selectSuggestionLocation:
    (adId: number, locationType: MAIN_LOCATION_TYPE) =>
    ({ homeMapRegion }: Store): readonly LocationListEntry[] =>
      homeMapRegion.suggestionLocationJson[getSuggestionKey({ adId, locationType })] ?? noEntries,
  // The total that the server reported, which can exceed the number of entries loaded so far.
  selectSuggestionLocationCount:
    (adId: number, locationType: MAIN_LOCATION_TYPE) =>
    ({ homeMapRegion }: Store) =>
      homeMapRegion.suggestionLocationCount[getSuggestionKey({ adId, locationType })] ?? 0,
  selectSuggestionLocationLoading:
    (adId: number, locationType: MAIN_LOCATION_TYPE) =>
    ({ homeMapRegion }: Store) =>
      homeMapRegion.suggestionLocationLoading[getSuggestionKey({ adId, locationType })] ?? false,

  selectFascinatingExperienceListByAdId:
    (adId: number) =>
    ({ homeMapRegion }: Store): readonly PostEntry[] =>
      homeMapRegion.fascinatingExperienceJson[adId] ?? noEntries,
  selectFascinatingExperienceTotalByAdId:
    (adId: number) =>
    ({ homeMapRegion }: Store) =>
      homeMapRegion.fascinatingExperienceTotal[adId] ?? 0,
};
