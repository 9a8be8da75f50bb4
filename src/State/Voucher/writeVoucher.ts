/*
 * Tells `makeWriter` how a voucher is created: how to read the user's newest vouchers, how to
 * recognise the input among them, how to send it and how to announce it.
 */
import type { VariablesOf } from 'gql.tada';
import { put } from 'redux-saga/effects';

import { FILTER_ORDER } from '@/Config/paging';
import { CREATE_VOUCHER_MUTATION, GET_MY_VOUCHER_LIST_QUERY, type ServerVoucher } from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';

import { wait } from '../routine';
import { hasSameMedias, isSameText, makeWriter } from '../writeOnce';
import { VoucherActions as A } from './actions';

type Input = VariablesOf<typeof CREATE_VOUCHER_MUTATION>['input'];

const TEXTS = ['name', 'guide', 'condition', 'phone'] as const;

export const writeVoucher = makeWriter<Input, ServerVoucher, { id: number }>({
  name: 'voucher',
  *read(client, _, limit) {
    const filter = { limit, order: [FILTER_ORDER.NEWEST] };
    return (yield* wait(query(GET_MY_VOUCHER_LIST_QUERY, { filter }, client))).getVouchers.data ?? [];
  },
  // The four texts and the medias must all match. Two vouchers that differ in their phone alone
  // count as different.
  isSame: (voucher, input) =>
    TEXTS.every((name) => isSameText(voucher[name], input[name])) &&
    hasSameMedias(voucher.mediaContents, input.mediaContentIds),
  *write(client, input) {
    return (yield* wait(mutate(CREATE_VOUCHER_MUTATION, { input }, client))).createVoucher;
  },
  // Carries no record: the reducer only raises `createdCount`.
  *show() {
    yield put(A.createVoucherSuccess());
  },
});
