/*
 * Reads the voucher slice for screens. Selectors for one voucher take its id first and return a
 * function of the store. Those for similar vouchers fill gaps in their tables, so a caller gets a
 * list and a boolean even before the first request.
 */
import { noEntries, type ListEntry } from '../keyedList';
import type { VoucherDetailRecord } from './formatters';
import type { VoucherState } from './slice';

type Store = { voucher: VoucherState };

export const VoucherSelectors = {
  /** Missing until it has been seen in some list, or fetched. */
  selectVoucherById:
    (voucherId: number) =>
    ({ voucher }: Store): VoucherDetailRecord | undefined =>
      voucher.voucherJson[voucherId],
  selectVoucherList: ({ voucher }: Store) => voucher.voucherList,
  selectVoucherTotal: ({ voucher }: Store) => voucher.voucherTotal,
  selectVoucherRefreshing: ({ voucher }: Store) => voucher.voucherRefreshing,

  selectMyVoucherList: ({ voucher }: Store) => voucher.myVoucherList,
  selectMyVoucherTotal: ({ voucher }: Store) => voucher.myVoucherTotal,

  // Falls back to the one imported `noEntries`: a fresh `[]` here would differ at every call and
  // make subscribers render again.
  selectSameVoucherList:
    (voucherId: number) =>
    ({ voucher }: Store): readonly ListEntry[] =>
      voucher.sameVoucherListJson[voucherId] ?? noEntries,
  selectSameVoucherLoading:
    (voucherId: number) =>
    ({ voucher }: Store) =>
      voucher.sameVoucherLoadingJson[voucherId] ?? false,

  selectCreateVoucherLoading: ({ voucher }: Store) => voucher.createVoucherLoading,
  selectCreatedCount: ({ voucher }: Store) => voucher.createdCount,
  selectShouldShowModalNotification: ({ voucher }: Store) => voucher.shouldShowModalNotification,
};
