export { GoodsActions } from './actions';
export type { GoodsCommentRecord } from './comments';
export type { GoodsDetailRecord } from './formatters';
export { GoodsSelectors } from './selectors';
export { GoodsReducer } from './slice';
