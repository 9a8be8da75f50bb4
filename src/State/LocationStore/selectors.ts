import type { MAIN_LOCATION_TYPE } from '@/Config/places';

import { getPlaceKey } from '../Location/kinds';
import type { LocationRecord } from '../Location/records';
import type { LocationStoreState } from './state';

type Store = { locationStore: LocationStoreState };

const noPlace: LocationRecord = {};

const selectLocationFromStoreById =
  (id: number | string | null | undefined, locationType: MAIN_LOCATION_TYPE) =>
  ({ locationStore }: Store): LocationRecord | undefined =>
    locationStore.locationJson[locationType]?.[id ?? 0];

export const LocationStoreSelectors = {
  /** Takes whatever names a place: an entry of a list, a post, a card. Gives an empty record when it isn't held. */
  selectLocationFromStore: (record?: object | null) => {
    const { id, locationType } = getPlaceKey(record);
    return (store: Store) => selectLocationFromStoreById(id, locationType)(store) ?? noPlace;
  },
  selectLocationFromStoreById,
  selectSpa: (id?: number | string | null) => selectLocationFromStoreById(id, 'SPA'),
};
