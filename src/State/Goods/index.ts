import { emptyReducer } from '../unbuilt';

export { GoodsActions } from './actions';
export const GoodsReducer = emptyReducer;
export const GoodsSelectors = {};
