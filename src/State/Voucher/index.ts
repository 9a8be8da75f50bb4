import { emptyReducer } from '../unbuilt';

export { VoucherActions } from './actions';
export const VoucherReducer = emptyReducer;
export const VoucherSelectors = {};
