import { put } from 'redux-saga/effects';

import { ErrorCode } from '@/Config/errorCodes';
import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { FORMAT_DATE_IN_CREATE_PLAN } from '@/Config/plans';
import {
  DELETE_VOUCHER_MUTATION,
  GET_MY_VOUCHER_LIST_QUERY,
  GET_SAME_VOUCHER_BY_ID_QUERY,
  GET_VOUCHER_BY_ID_QUERY,
  GET_VOUCHER_LIST_QUERY,
  UPDATE_VOUCHER_MUTATION,
} from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { formatUTC } from '@/Utils/dates';
import { dayjs } from '@/Utils/dayjs';
import { toId } from '@/Utils/toId';

import { remove } from '../remove';
import { routine, wait } from '../routine';
import { getMediaContentIds } from '../uploadFiles';
import { VoucherActions as A } from './actions';
import { formatVoucherDetail, formatVoucherList } from './formatters';
import { writeVoucher } from './writeVoucher';

const readDay = (typed: string) => dayjs(typed, FORMAT_DATE_IN_CREATE_PLAN).toDate();
const startOf = (typed?: string) => formatUTC(typed ? readDay(typed) : new Date(), true);

export const getVoucherList = routine(
  A.getVoucherListRequest,
  A.getVoucherListFailure,
  function* (client, { offset = 0, q = '', typeOfVoucher, adId, startTime, endTime }) {
    const order = [FILTER_ORDER.IS_PRIORITY, FILTER_ORDER.ORDER_NUMBER, FILTER_ORDER.NEWEST];
    const filter = { offset, limit: PAGE_LIMIT.SINGLE, order };
    const search = {
      q,
      typeOfVoucher,
      adId,
      startTime: startOf(startTime),
      endTime: endTime ? formatUTC(readDay(endTime)) : null,
    };
    const { getVouchers: page } = yield* wait(query(GET_VOUCHER_LIST_QUERY, { search, filter }, client));
    yield put(A.getVoucherListSuccess({ ...formatVoucherList(page.data), offset, count: page.count }));
  },
);

export const getMyVoucherList = routine(
  A.getMyVoucherListRequest,
  A.getMyVoucherListFailure,
  function* (client, { offset = 0, q = '', typeOfVoucher }) {
    const filter = { offset, limit: PAGE_LIMIT.SINGLE, order: [FILTER_ORDER.NEWEST] };
    const search = { q, typeOfVoucher, startTime: startOf() };
    const { getVouchers: page } = yield* wait(query(GET_MY_VOUCHER_LIST_QUERY, { search, filter }, client));
    yield put(A.getMyVoucherListSuccess({ ...formatVoucherList(page.data), offset, count: page.count }));
  },
);

export const getSameVoucherList = routine(
  A.getSameVoucherListRequest,
  A.getSameVoucherListFailure,
  function* (client, { voucherId }) {
    const filter = { startTime: startOf(), limit: PAGE_LIMIT.SINGLE };
    const { getSameVoucherById: page } = yield* wait(
      query(GET_SAME_VOUCHER_BY_ID_QUERY, { voucherId, filter }, client),
    );
    yield put(A.getSameVoucherListSuccess({ ...formatVoucherList(page.data), voucherId }));
  },
  ({ voucherId }) => voucherId,
);

export const getVoucherById = routine(
  A.getVoucherByIdRequest,
  A.getVoucherByIdFailure,
  function* (client, { voucherId }) {
    // It may come from a push message.
    const id = toId(voucherId);
    if (!id) throw new Error(ErrorCode.OBJECT_NOT_FOUND);
    const { getVoucherById: voucher } = yield* wait(query(GET_VOUCHER_BY_ID_QUERY, { id }, client));
    yield put(A.getVoucherByIdSuccess({ voucher: formatVoucherDetail(voucher) }));
  },
  ({ voucherId }) => voucherId,
);

export const createVoucher = routine(
  A.createVoucherRequest,
  A.createVoucherFailure,
  function* (client, { subject, input }) {
    yield* writeVoucher(client, {
      subject,
      content: JSON.stringify(input),
      *prepare() {
        const { medias, ...fields } = input;
        return { ...fields, mediaContentIds: (yield* wait(getMediaContentIds(medias))) ?? [] };
      },
    });
  },
  ({ subject }) => subject,
);

export const updateVoucher = routine(
  A.updateVoucherRequest,
  A.updateVoucherFailure,
  function* (client, { voucherId: id, input: { medias, ...fields } }) {
    const mediaContentIds = yield* wait(getMediaContentIds(medias));
    yield* wait(mutate(UPDATE_VOUCHER_MUTATION, { id, input: { ...fields, mediaContentIds } }, client));
    yield put(A.updateVoucherSuccess());
    yield put(A.getVoucherByIdRequest({ voucherId: id }));
  },
  ({ voucherId }) => voucherId,
);

export const deleteVoucher = routine(
  A.deleteVoucherRequest,
  A.deleteVoucherFailure,
  function* (client, { voucherId }) {
    yield* remove(mutate(DELETE_VOUCHER_MUTATION, { id: voucherId }, client));
    yield put(A.deleteVoucherSuccess({ voucherId }));
  },
  ({ voucherId }) => voucherId,
);

export const reads = [getVoucherList, getMyVoucherList, getSameVoucherList, getVoucherById];
/** A second one of the same voucher or form is refused while the first is on its way. */
export const pages = [createVoucher, updateVoucher, deleteVoucher];
