import { createAction } from '@reduxjs/toolkit';
import type { VariablesOf } from 'gql.tada';

import type { TypeOfVoucherEnum } from '@/Config/placeTypes';
import type { CREATE_VOUCHER_MUTATION } from '@/Services/documents';
import type { MediaItem } from '@/Utils/mediaItem';

import type { ListEntry } from '../keyedList';
import type { Callback, FromForm } from '../routine';
import type { VoucherDetailRecord } from './formatters';

/** A voucher as its form gives it. `medias` are all pictures that it shall have, the kept ones too. */
export type VoucherInput = Omit<VariablesOf<typeof CREATE_VOUCHER_MUTATION>['input'], 'mediaContentIds'> & {
  medias?: MediaItem[];
};

type Vouchers = { voucherList: ListEntry[]; voucherJson: Record<number, VoucherDetailRecord> };
type Page = Vouchers & { offset?: number; count: number };
type Search = { offset?: number; isRefresh?: boolean; q?: string; typeOfVoucher?: TypeOfVoucherEnum[] };
type OfVoucher = { voucherId: number };

const on = <Payload = void>(name: string) => createAction<Payload>(`Voucher/${name}`);

export const VoucherActions = {
  createVoucherRequest: on<{ input: VoucherInput } & FromForm & Callback>('createVoucherRequest'),
  createVoucherSuccess: on('createVoucherSuccess'),
  createVoucherFailure: on('createVoucherFailure'),

  updateVoucherRequest: on<OfVoucher & { input: VoucherInput } & Callback>('updateVoucherRequest'),
  updateVoucherSuccess: on('updateVoucherSuccess'),
  updateVoucherFailure: on('updateVoucherFailure'),

  deleteVoucherRequest: on<OfVoucher & Callback>('deleteVoucherRequest'),
  deleteVoucherSuccess: on<OfVoucher>('deleteVoucherSuccess'),
  deleteVoucherFailure: on('deleteVoucherFailure'),

  /** `adId` names countries and areas, the days are as typed: "DD/MM/YYYY". Without a first day it is today. */
  getVoucherListRequest: on<Search & { adId?: number[]; startTime?: string; endTime?: string } & Callback>(
    'getVoucherListRequest',
  ),
  getVoucherListSuccess: on<Page>('getVoucherListSuccess'),
  getVoucherListFailure: on('getVoucherListFailure'),

  getMyVoucherListRequest: on<Search & Callback>('getMyVoucherListRequest'),
  getMyVoucherListSuccess: on<Page>('getMyVoucherListSuccess'),
  getMyVoucherListFailure: on('getMyVoucherListFailure'),

  getVoucherByIdRequest: on<OfVoucher & Callback>('getVoucherByIdRequest'),
  getVoucherByIdSuccess: on<{ voucher: VoucherDetailRecord }>('getVoucherByIdSuccess'),
  getVoucherByIdFailure: on('getVoucherByIdFailure'),

  getSameVoucherListRequest: on<OfVoucher & Callback>('getSameVoucherListRequest'),
  getSameVoucherListSuccess: on<OfVoucher & Vouchers>('getSameVoucherListSuccess'),
  getSameVoucherListFailure: on<OfVoucher>('getSameVoucherListFailure'),

  setShouldShowModalNotification: on<boolean>('setShouldShowModalNotification'),
};
