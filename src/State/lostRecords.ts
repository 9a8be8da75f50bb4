import type { Reducer } from '@reduxjs/toolkit';
import { REHYDRATE } from 'redux-persist';

import type { MAIN_LOCATION_TYPE } from '@/Config/places';

import { getPlaceKey } from './Location/kinds';
import type { RootState } from './reducers';

/** Says of a slice with a record of its own whether that one has been read. */
const isRestored = (slice: object) =>
  !!(slice as { _persist?: { rehydrated?: boolean } })._persist?.rehydrated;

const mapTable = <Value>(table: Record<string, Value>, change: (value: Value, key: string) => Value) =>
  Object.fromEntries(Object.entries(table).map(([key, value]) => [key, change(value, key)]));

/**
 * Lists and the records that they name are stored apart, and of the records only the newest. Once all have been
 * read, what has no record any more leaves the lists: it would be drawn as an empty frame.
 */
export const dropLostRecords =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    const next = reducer(state, action);
    const { locationStore, location, dishStore, home } = next;
    if (action.type !== REHYDRATE || ![locationStore, location, dishStore, home].every(isRestored))
      return next;

    const isHeld = (kind: string, id?: number | null) =>
      !!locationStore.locationJson[kind as MAIN_LOCATION_TYPE]?.[id ?? 0];
    const keepHeld = <Entry extends object>(list: Entry[]) =>
      list.filter((entry) => {
        const { locationType, id } = getPlaceKey(entry);
        return isHeld(locationType, id);
      });
    return {
      ...next,
      location: {
        ...location,
        topSuggestionLocationJson: mapTable(location.topSuggestionLocationJson, (ofKind, kind) =>
          mapTable(ofKind, (list) => list.filter(({ id }) => isHeld(kind, id))),
        ) as typeof location.topSuggestionLocationJson,
      },
      dishStore: { ...dishStore, foodListByDish: mapTable(dishStore.foodListByDish, keepHeld) },
      home: {
        ...home,
        locationFavoriteList: keepHeld(home.locationFavoriteList),
        placeMustStayList: keepHeld(home.placeMustStayList),
        dishMustTryList: home.dishMustTryList.filter(({ id }) => id in dishStore.dishJson),
      },
    };
  };
