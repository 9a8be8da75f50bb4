/*
 * Reads the home state for the screens. Plain fields go through `field`, which fixes the name and
 * leaves a selector for the store. The places around need a kind first, so those selectors take
 * two steps: the kind, then the store. Their tables start empty, and a default stands in for a
 * kind that has no entry yet.
 */
import type { MAIN_LOCATION_TYPE } from '@/Config/places';

import { noEntries } from '../keyedList';
import type { LocationListEntry } from '../Location/records';
import type { HomeState } from './state';

type Store = { home: HomeState };

/**
 * `Name` is kept as a literal type, so each selector returns the type of its own field, and a
 * misspelt name does not compile.
 */
const field =
  <Name extends keyof HomeState>(name: Name) =>
  ({ home }: Store) =>
    home[name];

export const HomeSelectors = {
  selectHomeRefreshing: field('homeRefreshing'),

  selectLocationFamousList: field('locationFamousList'),
  selectLocationFamousLoading: field('locationFamousLoading'),
  selectLocationFamousRefreshing: field('locationFamousRefreshing'),
  selectLocationFamousTotal: field('locationFamousTotal'),

  selectLocationFavoriteList: field('locationFavoriteList'),
  selectLocationFavoriteLoading: field('locationFavoriteLoading'),
  selectLocationFavoriteTotal: field('locationFavoriteTotal'),

  selectFascinatingExperienceList: field('fascinatingExperienceList'),
  selectFascinatingExperienceLoading: field('fascinatingExperienceLoading'),
  selectFascinatingExperienceTotal: field('fascinatingExperienceTotal'),

  selectSettingSharePlanList: field('settingSharePlanList'),
  selectSettingSharePlanLoading: field('settingSharePlanLoading'),
  selectSettingSharePlanTotal: field('settingSharePlanTotal'),

  selectPlaceMustStayList: field('placeMustStayList'),
  selectPlaceMustStayLoading: field('placeMustStayLoading'),
  selectPlaceMustStayTotal: field('placeMustStayTotal'),

  selectDishMustTryList: field('dishMustTryList'),
  selectDishMustTryLoading: field('dishMustTryLoading'),
  selectDishMustTryTotal: field('dishMustTryTotal'),

  selectLocationAroundTotalJson: field('locationAroundTotalJson'),
  // The fallback is the shared `noEntries`, not a new `[]`: a new array on each call would look
  // like a change to `useSelector` and cause needless renders.
  selectLocationAroundList:
    (kind: MAIN_LOCATION_TYPE) =>
    ({ home }: Store): readonly LocationListEntry[] =>
      home.locationAroundListJson[kind] ?? noEntries,
  selectLocationAroundLoading:
    (kind: MAIN_LOCATION_TYPE) =>
    ({ home }: Store) =>
      home.locationAroundLoadingJson[kind] ?? false,
  // 0 can mean that nothing was found or that the kind has not been answered yet.
  selectLocationAroundTotal:
    (kind: MAIN_LOCATION_TYPE) =>
    ({ home }: Store) =>
      home.locationAroundTotalJson[kind] ?? 0,
};
