/*
 * Reads the location slice. Selectors that depend on a tab, a kind or a place are factories: the
 * first call takes the arguments and gives a function of the store. The review selectors share one
 * helper, which builds its key with getReviewKey as the reducer does; a change of the key on one
 * side only would make written reviews unreadable.
 */
import type { LOCATION_TAB } from '@/Config/placeLists';
import type { MAIN_LOCATION_TYPE } from '@/Config/places';

import { noEntries } from '../keyedList';
import type { ReviewEntry } from '../reviewLists';
import { getReviewKey } from './reviews';
import type { LocationState } from './slice';

type Store = { location: LocationState };

/** The reviews of a place; with `hasCheckIn` only those whose writers were there. */
const ofReviews =
  <Value>(read: (location: LocationState, key: string) => Value) =>
  (locationId: number, locationType: MAIN_LOCATION_TYPE, hasCheckIn = false) => {
    // Made once, when the selector is created, and not at each read of the store.
    const key = getReviewKey({ locationId, locationType, hasCheckIn });
    return ({ location }: Store) => read(location, key);
  };

/**
 * The shared noEntries stands in for reviews that aren't there: a new array at each read would
 * look like a change to callers that compare by reference.
 */
export const LocationSelectors = {
  selectListLocation: ({ location }: Store) => location.data,
  selectLoading:
    (tab: LOCATION_TAB) =>
    ({ location }: Store) =>
      location.loading[tab] ?? false,
  selectCount:
    (tab: LOCATION_TAB) =>
    ({ location }: Store) =>
      location.count[tab] ?? 0,

  selectLocationSearch: ({ location }: Store) => location.locationSearch,
  selectLoadingLocationSearch: ({ location }: Store) => location.loadingLocationSearch,
  selectTotalLocationSearch: ({ location }: Store) => location.totalLocationSearch,

  /** Nothing before they were asked for. */
  selectTopSuggestionLocation:
    (id: number, locationType: MAIN_LOCATION_TYPE) =>
    ({ location }: Store) =>
      location.topSuggestionLocationJson[locationType]?.[id],

  selectLocationReviews: ofReviews(
    (location, key): readonly ReviewEntry[] => location.locationReviewJson[key] ?? noEntries,
  ),
  /** How many older ones are left; nothing before the first answer. */
  selectLocationReviewsTotalNext: ofReviews(
    (location, key): number | undefined => location.locationReviewTotalNextJson[key],
  ),
};
