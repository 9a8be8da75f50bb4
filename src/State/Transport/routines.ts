import { put } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { GET_TRANSPORT_BY_ID_QUERY, GET_TRANSPORT_LIST_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { readReviews } from '../readReviews';
import { renewReviewed } from '../renewReviewed';
import { routine, wait } from '../routine';
import { TransportActions as A } from './actions';
import { formatTransportItem, formatTransportList } from './formatters';
import { getListKey } from './slice';

export const getTransportById = routine(
  A.getTransportByIdRequest,
  A.getTransportByIdFailure,
  function* (client, { id }) {
    const { getTransportById: transport } = yield* wait(query(GET_TRANSPORT_BY_ID_QUERY, { id }, client));
    yield put(A.getTransportByIdSuccess({ id, data: formatTransportItem(transport) }));
  },
  ({ id }) => id,
);

export const getTransportList = routine(
  A.getTransportListRequest,
  A.getTransportListFailure,
  function* (client, { adId, type, offset = 0, q = '' }) {
    const filter = {
      adId,
      offset,
      limit: PAGE_LIMIT.SINGLE,
      order: [FILTER_ORDER.PRIORITY_TOP, FILTER_ORDER.NEWEST],
      where: { type },
    };
    const { getTransports: page } = yield* wait(query(GET_TRANSPORT_LIST_QUERY, { filter, q }, client));
    const lists = formatTransportList(page.data);
    yield put(A.getTransportListSuccess({ ...lists, adId, type, offset, count: page.count }));
  },
  getListKey,
);

export const getTransportReviewList = routine(
  A.getTransportReviewListRequest,
  A.getTransportReviewListFailure,
  function* (client, { id, firstPage = false, createdAtLt }) {
    const { data, totalNext } = yield* readReviews(client, { createdAtLt, transportId: id });
    yield put(A.getTransportReviewListSuccess({ id, firstPage, transportReviewList: data, totalNext }));
  },
  ({ id }) => id,
);

export const reads = [getTransportById, getTransportList, getTransportReviewList];
export const watchers = [renewReviewed('transportId', A.getTransportByIdRequest)];
