import type { LOCATION_TYPE, MAIN_LOCATION_TYPE } from '@/Config/places';

import type { ListEntry } from '../keyedList';
import type { LocationCard } from './cards';
import type { LocationDetailRecord } from './detail';
import type { PlaceIds } from './kinds';

/**
 * A place as the store of places holds it: the sum of what the lists and the detail have told of it, so each
 * member may be missing.
 */
export type LocationRecord = Partial<Omit<LocationDetailRecord, 'id'>> &
  Partial<Pick<LocationCard, 'indexAnimation' | 'locationKey'>> & {
    id?: number;
    /** Width by height of its picture. */
    aspectRatio?: number;
  };

/** Places by kind and id. */
export type LocationTable = { [Kind in MAIN_LOCATION_TYPE]?: Record<number | string, LocationRecord> };

/** What lists keep of a place: `id` is the listed record's own, the place's stands under its kind's id field. */
export type LocationListEntry = PlaceIds & {
  id: number;
  locationType: MAIN_LOCATION_TYPE;
  /** Its position within the page that brought it. */
  indexAnimation: number;
  /** Metres from where the list was asked for. */
  distance?: number;
  latitude?: number | null;
  longitude?: number | null;
  /** Its place is gone. */
  isGone?: boolean;
};

/** A hit of the search in which a place is picked. Its `id` is the hit's own. */
export type LocationSearchItem = PlaceIds & {
  locationType: MAIN_LOCATION_TYPE;
  id: number;
  name?: string | null;
  averagePoint: number;
  totalReview: number;
  address: string;
  verifyStatus?: string;
};

/** A point of a map; `id` is the place's. */
export type MapLocationRecord = PlaceIds & {
  locationType: LOCATION_TYPE;
  locationMapType: string;
  /** Kind and id in one text. */
  cacheId: string;
  id: number;
  name: string;
  latitude?: number | null;
  longitude?: number | null;
};

/** A point of a region's top lists. */
export type TopLocationRecord = PlaceIds & {
  id: number;
  name: string;
  locationType: MAIN_LOCATION_TYPE;
  latitude?: number | null;
  longitude?: number | null;
};
export type TopLocationLists = Record<'topWhere' | 'topFood' | 'topDrink' | 'topStay', TopLocationRecord[]>;

/** Places of the same kind as another one: the records by id, and what the list under it shows. */
export type TopSuggestionResult = {
  locationJson: Record<number, LocationRecord>;
  locationList: ListEntry[];
};
