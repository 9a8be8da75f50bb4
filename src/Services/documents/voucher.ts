import { VOUCHER_FULL_FIELDS } from './fragments';
import { graphql } from './graphql';

/** A query: the client refuses it as a mutation. */
export const GET_VOUCHER_BY_ID_QUERY = graphql(
  `
    query getVoucherById($id: Float!) {
      getVoucherById(id: $id) {
        ...VoucherFullFields
      }
    }
  `,
  [VOUCHER_FULL_FIELDS],
);

export const GET_VOUCHER_LIST_QUERY = graphql(
  `
    query getVouchers($search: VoucherSearch, $filter: VoucherFilter) {
      getVouchers(voucherSearch: $search, voucherFilter: $filter) {
        count
        data {
          ...VoucherFullFields
        }
      }
    }
  `,
  [VOUCHER_FULL_FIELDS],
);

export const GET_MY_VOUCHER_LIST_QUERY = graphql(
  `
    query getMyVouchers($search: VoucherSearch, $filter: VoucherFilter) {
      getVouchers: getMyVouchers(voucherSearch: $search, voucherFilter: $filter) {
        count
        data {
          ...VoucherFullFields
        }
      }
    }
  `,
  [VOUCHER_FULL_FIELDS],
);

export const GET_SAME_VOUCHER_BY_ID_QUERY = graphql(
  `
    query getSameVoucherById($voucherId: Float!, $filter: SameVoucherFilter!) {
      getSameVoucherById(voucherId: $voucherId, filter: $filter) {
        count
        data {
          ...VoucherFullFields
        }
      }
    }
  `,
  [VOUCHER_FULL_FIELDS],
);

export const CREATE_VOUCHER_MUTATION = graphql(`
  mutation createVoucher($input: VoucherRequest!) {
    createVoucher(input: $input) {
      id
    }
  }
`);

export const UPDATE_VOUCHER_MUTATION = graphql(`
  mutation updateVoucher($id: Float!, $input: VoucherRequest!) {
    updateVoucher(id: $id, input: $input)
  }
`);

export const DELETE_VOUCHER_MUTATION = graphql(`
  mutation deleteVoucher($id: Float!) {
    deleteVoucher(id: $id)
  }
`);
