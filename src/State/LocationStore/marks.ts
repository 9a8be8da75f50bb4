/*
 * Shows on a held place that the user has saved or visited it, or no longer does. toMark describes
 * such a change, and addConfirmedChange ties it to a success action. Between its steps a place
 * travels as a text key, built in values and taken apart in find, so both must keep the same
 * format.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { TAB_BOOKMARK } from '@/Config/bookmarks';

import { BookmarkActions } from '../Bookmark/actions';
import { addConfirmedChange, type OwnChange } from '../earlyChanges';
import { getPlaceKey } from '../Location/kinds';
import type { LocationRecord } from '../Location/records';
import { MyLocationActions } from '../MyLocation/actions';
import { findPlace, type LocationStoreState, type Place } from './state';

/** What the user has done with a place shows on it. */
const toMark = <Payload>(
  name: 'isSaved' | 'isVisited',
  value: boolean,
  placeOf: (payload: Payload) => Place | undefined,
): OwnChange<LocationStoreState, Payload, LocationRecord, boolean | undefined> => ({
  // Saving and visiting one place give equal keys, so each mark needs early changes of its own.
  open: (state) => (name === 'isSaved' ? state.earlyBookmarks : state.earlyVisits),
  values: (payload) => {
    const { locationType, id } = placeOf(payload) ?? {};
    // FOOD and 8 give the key 'FOOD 8'. Without a place, or with an id of 0 or null, the result is
    // empty and nothing is marked.
    return id ? { [`${locationType} ${id}`]: value } : {};
  },
  find: (state, key) => {
    // 'FOOD 8' is split at the space, and Number turns '8' back into 8. A place that isn't held
    // gives undefined, so no record is made for a mark.
    const [locationType = '', id] = key.split(' ');
    return findPlace(state, { locationType, id: Number(id) });
  },
  read: (place) => place[name],
  show: (place, next) => {
    place[name] = next;
  },
});

/**
 * The payloads name a place by different fields, so each call brings its own reading of them.
 */
export const addMarks = (builder: ActionReducerMapBuilder<LocationStoreState>) => {
  const { createBookmarkSuccess, deleteBookmarkSuccess } = BookmarkActions;
  const { createMyLocationSuccess, deleteMyVisitedLocationSuccess } = MyLocationActions;
  addConfirmedChange(
    builder,
    createBookmarkSuccess,
    toMark('isSaved', true, (saved) =>
      saved.bookmarkType === TAB_BOOKMARK.LOCATION ? getPlaceKey(saved) : undefined,
    ),
  );
  addConfirmedChange(
    builder,
    deleteBookmarkSuccess,
    toMark('isSaved', false, ({ locationType = '', locationId: id }) => ({ locationType, id })),
  );
  addConfirmedChange(
    builder,
    createMyLocationSuccess,
    toMark('isVisited', true, ({ targetType: locationType, targetPlaceId: id }) => ({ locationType, id })),
  );
  addConfirmedChange(
    builder,
    deleteMyVisitedLocationSuccess,
    toMark('isVisited', false, ({ targetType: locationType, locationId: id }) => ({ locationType, id })),
  );
};
