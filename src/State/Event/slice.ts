/*
 * Keeps event records in one table by id and, for each region, a list of entries, a loading flag
 * and a total. Records arrive from single events, from list pages and from the region data of the
 * home map, so several lists can share one record.
 */
import { createReducer, current } from '@reduxjs/toolkit';

import { HomeMapRegionActions } from '../HomeMapRegion/actions';
import { keyedList, noEntries, type ListEntry } from '../keyedList';
import { mergeRecords } from '../mergeRecords';
import { EventActions as A } from './actions';
import type { EventRecord } from './formatters';

const initialState = {
  eventJson: {} as Record<number, EventRecord>,
  /* By region. */
  eventListJson: {} as Record<number, ListEntry[]>,
  eventListLoading: {} as Record<number, boolean>,
  eventListTotal: {} as Record<number, number>,
};
type EventState = typeof initialState;

const events = keyedList<EventState, ListEntry>({
  list: 'eventListJson',
  loading: 'eventListLoading',
  total: 'eventListTotal',
});

/**
 * Merges into a plain snapshot of the table; current needs a draft, so this belongs inside a
 * reducer case.
 */
const keepEvents = (state: EventState, records: Record<number, EventRecord>) => {
  state.eventJson = mergeRecords(current(state.eventJson), records);
};

export const EventReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(A.getEventByIdSuccess, (state, { payload }) => {
      // Sets the record as a whole, without the merge that list pages go through.
      state.eventJson[payload.id] = payload.data;
    })
    .addCase(A.getEventListRequest, (state, { payload }) => events.request(state, payload.adId))
    .addCase(A.getEventListSuccess, (state, { payload: { adId, offset, count, eventList, eventJson } }) => {
      // Records and entries change in the same action, so no state is seen in which a new entry
      // lacks its record.
      keepEvents(state, eventJson);
      events.success(state, adId, { isFirst: !offset, data: eventList, total: count });
    })
    .addCase(A.getEventListFailure, (state, { payload }) => events.failure(state, payload.adId))
    .addCase(HomeMapRegionActions.getRegionDataByAdCodeSuccess, (state, { payload: { adId, data } }) => {
      // Region data replaces the list held for that region; its total and loading flag are not
      // touched here.
      keepEvents(state, data.eventFestivalJson);
      state.eventListJson[adId] = data.event;
    }),
);

type Store = { event: EventState };

/**
 * Shared by all unknown ids, so repeated reads return the same reference.
 */
const noEvent: Partial<EventRecord> = {};

export const EventSelectors = {
  selectEvent:
    (id: number) =>
    ({ event }: Store): Partial<EventRecord> =>
      event.eventJson[id] ?? noEvent,
  selectEventList:
    (adId: number) =>
    ({ event }: Store): readonly ListEntry[] =>
      event.eventListJson[adId] ?? noEntries,
  selectEventLoading:
    (adId: number) =>
    ({ event }: Store) =>
      event.eventListLoading[adId] ?? false,
  selectEventTotal:
    (adId: number) =>
    ({ event }: Store) =>
      event.eventListTotal[adId] ?? 0,
};
