import { unbuilt } from '../unbuilt';
import { VoucherActions as A } from './actions';

export const reads = [
  unbuilt(A.getVoucherByIdRequest, A.getVoucherByIdFailure),
  unbuilt(A.getMyVoucherListRequest, A.getMyVoucherListFailure),
  unbuilt(A.getVoucherListRequest, A.getVoucherListFailure),
  unbuilt(A.getSameVoucherListRequest, A.getSameVoucherListFailure),
];

export const writes = [
  unbuilt(A.createVoucherRequest, A.createVoucherFailure),
  unbuilt(A.updateVoucherRequest, A.updateVoucherFailure),
  unbuilt(A.deleteVoucherRequest, A.deleteVoucherFailure),
];
