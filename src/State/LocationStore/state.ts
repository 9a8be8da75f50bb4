/*
 * Defines the state that holds places by kind and id, and the lookup that reducers use on it. The
 * lookup gives the held record itself, so a reducer that changes the result changes the state's
 * draft.
 */
import type { MAIN_LOCATION_TYPE } from '@/Config/places';

import type { EarlyChanges } from '../earlyChanges';
import type { LocationRecord, LocationTable } from '../Location/records';

export const InitialLocationJson: Required<LocationTable> = {
  WHERE: {},
  FOOD: {},
  DRINK: {},
  STAY: {},
  SPA: {},
};
type EarlyMarks = EarlyChanges<boolean | undefined>;

export const initialState = {
  locationJson: InitialLocationJson,
  /** The places that the home page opens with, by kind. */
  homeTops: {} as Partial<Record<string, number[]>>,
  earlyBookmarks: {} as EarlyMarks,
  earlyVisits: {} as EarlyMarks,
};
export type LocationStoreState = typeof initialState;

export type Place = { locationType: string; id?: number | null };
/**
 * A missing id is looked up as 0 and an unknown kind gives undefined, so callers check the result
 * before they write to it.
 */
export const findPlace = (
  state: LocationStoreState,
  { locationType, id }: Place,
): LocationRecord | undefined => state.locationJson[locationType as MAIN_LOCATION_TYPE]?.[id ?? 0];
