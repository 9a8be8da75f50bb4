/*
 * Holds the starting values of the home state and derives its type from them. Each section has a
 * list, two flags and a total under one prefix, and the places around use tables by kind instead.
 */
import type { ListEntry } from '../keyedList';
import type { LocationListEntry } from '../Location/records';
import type { ReviewEntry as PostEntry } from '../reviewLists';
import type { ByKind } from './actions';
import type { FamousPlaceCard } from './formatters';

/**
 * The four suffixes `List`, `Loading`, `Refreshing` and `Total` are fixed: the reducer builds
 * these names from the prefix. The casts give the empty lists and tables their entry types, which
 * could not be inferred from the empty values.
 */
export const initialState = {
  homeRefreshing: false,

  locationFamousList: [] as FamousPlaceCard[],
  locationFamousLoading: false,
  locationFamousRefreshing: false,
  locationFamousTotal: 0,

  locationFavoriteList: [] as LocationListEntry[],
  locationFavoriteLoading: false,
  locationFavoriteRefreshing: false,
  locationFavoriteTotal: 0,

  fascinatingExperienceList: [] as PostEntry[],
  fascinatingExperienceLoading: false,
  fascinatingExperienceRefreshing: false,
  fascinatingExperienceTotal: 0,

  settingSharePlanList: [] as PostEntry[],
  settingSharePlanLoading: false,
  settingSharePlanRefreshing: false,
  settingSharePlanTotal: 0,

  placeMustStayList: [] as LocationListEntry[],
  placeMustStayLoading: false,
  placeMustStayRefreshing: false,
  placeMustStayTotal: 0,

  dishMustTryList: [] as ListEntry[],
  dishMustTryLoading: false,
  dishMustTryRefreshing: false,
  dishMustTryTotal: 0,

  /* The places around the user, by kind. */
  overviewLocationAroundLoading: false,
  locationAroundListJson: {} as Partial<ByKind<LocationListEntry[]>>,
  locationAroundLoadingJson: {} as Partial<ByKind<boolean>>,
  locationAroundRefreshingJson: {} as Partial<ByKind<boolean>>,
  locationAroundTotalJson: {} as Partial<ByKind<number>>,
  /** Two kinds of request fill these lists: this is the kind of the last one for each list. */
  locationAroundAskedJson: {} as Partial<ByKind<string>>,
};
/**
 * Follows the values above, so a new field needs only its starting value there.
 */
export type HomeState = typeof initialState;
