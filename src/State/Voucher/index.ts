export { VoucherActions, type VoucherInput } from './actions';
export type { VoucherDetailRecord, VoucherLocationEntry } from './formatters';
export { VoucherSelectors } from './selectors';
export { VoucherReducer } from './slice';
