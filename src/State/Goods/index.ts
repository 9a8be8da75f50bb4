export { GoodsActions } from './actions';
export type { GoodsCommentDraft, GoodsCommentRecord } from './comments';
export type { GoodsDetailRecord } from './formatters';
export { GoodsSelectors } from './selectors';
export { GoodsReducer } from './slice';
