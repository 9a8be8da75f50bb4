/*
 * Answers the two event requests by querying the server, formatting the answer and putting it into
 * the store. Requests are keyed by event id or by region id.
 */
import { put } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { GET_EVENT_BY_ID_QUERY, GET_EVENT_LIST_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { routine, wait } from '../routine';
import { EventActions as A } from './actions';
import { formatEventItem, formatEventList } from './formatters';

export const getEventById = routine(
  A.getEventByIdRequest,
  A.getEventByIdFailure,
  function* (client, { id }) {
    const { getEventById: event } = yield* wait(query(GET_EVENT_BY_ID_QUERY, { id }, client));
    yield put(A.getEventByIdSuccess({ id, data: formatEventItem(event) }));
  },
  ({ id }) => id,
);

export const getEventList = routine(
  A.getEventListRequest,
  A.getEventListFailure,
  function* (client, { adId, offset = 0 }) {
    // The filter takes a country's id as well as a region's. Offset defaults to 0, so the success
    // action carries a number even when the request had none.
    const filter = {
      offset,
      limit: PAGE_LIMIT.SINGLE,
      where: { adId },
      order: [FILTER_ORDER.PRIORITY_TOP],
    };
    const { getEvents: page } = yield* wait(query(GET_EVENT_LIST_QUERY, { filter }, client));
    // The spread brings eventList and eventJson, both made from the same page.
    yield put(A.getEventListSuccess({ ...formatEventList(page.data), adId, offset, count: page.count }));
  },
  ({ adId }) => adId,
);

export const reads = [getEventById, getEventList];
