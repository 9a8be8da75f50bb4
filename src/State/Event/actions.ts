/*
 * Defines the requests for one event and for the paged events of a region, with their answers. A
 * list answer brings light entries and full records together, so the reducer can store both in one
 * step.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ListEntry } from '../keyedList';
import type { Callback } from '../routine';
import type { EventRecord } from './formatters';

type OfEvent = { id: number };
/**
 * Without an offset the first page is meant.
 */
type Page = { adId: number; offset?: number };

const on = <Payload = void>(name: string) => createAction<Payload>(`Event/${name}`);

export const EventActions = {
  getEventByIdRequest: on<OfEvent & Callback>('getEventByIdRequest'),
  getEventByIdSuccess: on<OfEvent & { data: EventRecord }>('getEventByIdSuccess'),
  getEventByIdFailure: on<OfEvent>('getEventByIdFailure'),

  getEventListRequest: on<Page & Callback>('getEventListRequest'),
  getEventListSuccess: on<
    Page & { count: number; eventList: ListEntry[]; eventJson: Record<number, EventRecord> }
  >('getEventListSuccess'),
  getEventListFailure: on<Page>('getEventListFailure'),
};
