import { put } from 'redux-saga/effects';

import { ErrorCode } from '@/Config/errorCodes';
import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { LOCATION_VERIFY_STATUS } from '@/Config/verifyStatus';
import { DELETE_GOODS_BY_ID, GET_GOOD_LIST_QUERY, GET_GOODS_BY_ID_QUERY } from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { toId } from '@/Utils/toId';

import { remove } from '../remove';
import { routine, wait } from '../routine';
import { GoodsActions as A } from './actions';
import {
  createCommentForGoods,
  deleteCommentGoods,
  getCommentForGoods,
  updateCommentGoods,
} from './commentRoutines';
import { formatGoodsDetail, formatRegionGoodsList } from './formatters';

export const getGoodsById = routine(
  A.getGoodsByIdRequest,
  A.getGoodsByIdFailure,
  function* (client, request) {
    // It may come from a link.
    const id = toId(request.id);
    if (!id) throw new Error(ErrorCode.OBJECT_NOT_FOUND);
    const { getGoodsById: goods } = yield* wait(query(GET_GOODS_BY_ID_QUERY, { id }, client));
    yield put(A.getGoodsByIdSuccess({ data: formatGoodsDetail(goods) }));
  },
  ({ id }) => id,
);

export const getRegionGoodsList = routine(
  A.getRegionGoodsListRequest,
  A.getRegionGoodsListFailure,
  function* (client, { adId, offset = 0, q = '' }) {
    const filter = {
      offset,
      limit: PAGE_LIMIT.SINGLE,
      where: { adId, verifyStatus: LOCATION_VERIFY_STATUS.ACCEPTED },
      order: [FILTER_ORDER.PRIORITY_TOP],
    };
    const { getGoods: page } = yield* wait(query(GET_GOOD_LIST_QUERY, { filter, q }, client));
    const lists = formatRegionGoodsList(page.data);
    yield put(A.getRegionGoodsListSuccess({ ...lists, adId, offset, count: page.count }));
  },
  ({ adId }) => adId,
);

export const deleteGoods = routine(
  A.deleteGoodsRequest,
  A.deleteGoodsFailure,
  function* (client, { id }) {
    yield* remove(mutate(DELETE_GOODS_BY_ID, { id }, client));
    yield put(A.deleteGoodsSuccess({ id }));
  },
  ({ id }) => id,
);

export const reads = [getGoodsById, getRegionGoodsList, getCommentForGoods];
export const writes = [createCommentForGoods, updateCommentGoods];
/** A second one of the same thing is refused while the first is on its way. */
export const pages = [deleteGoods, deleteCommentGoods];
