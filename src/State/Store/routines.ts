import { put } from 'redux-saga/effects';

import { PAGE_LIMIT } from '@/Config/paging';
import { GET_STORE_BY_ID_QUERY, GET_STORE_LIST_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { readReviews } from '../readReviews';
import { renewReviewed } from '../renewReviewed';
import { routine, wait } from '../routine';
import { StoreActions as A } from './actions';
import { formatStoreItem, formatStoreList } from './formatters';

export const getStoreById = routine(
  A.getStoreByIdRequest,
  A.getStoreByIdFailure,
  function* (client, { id }) {
    const { getStoreById: store } = yield* wait(query(GET_STORE_BY_ID_QUERY, { id }, client));
    yield put(A.getStoreByIdSuccess({ id, data: formatStoreItem(store) }));
  },
  ({ id }) => id,
);

export const getStoreList = routine(
  A.getStoreListRequest,
  A.getStoreListFailure,
  function* (client, { adId, offset = 0, q = '' }) {
    const filter = { offset, limit: PAGE_LIMIT.SINGLE, placeSearch: { adId, q } };
    const { getStores: page } = yield* wait(query(GET_STORE_LIST_QUERY, { filter }, client));
    yield put(A.getStoreListSuccess({ ...formatStoreList(page.data), adId, offset, count: page.count }));
  },
  ({ adId }) => adId,
);

export const getStoreReviewList = routine(
  A.getStoreReviewListRequest,
  A.getStoreReviewListFailure,
  function* (client, { id, firstPage = false, createdAtLt }) {
    const { data: storeReviewList, totalNext } = yield* readReviews(client, { createdAtLt, storeId: id });
    yield put(A.getStoreReviewListSuccess({ id, firstPage, storeReviewList, totalNext }));
  },
  ({ id }) => id,
);

export const reads = [getStoreById, getStoreList, getStoreReviewList];
export const watchers = [renewReviewed('storeId', A.getStoreByIdRequest)];
