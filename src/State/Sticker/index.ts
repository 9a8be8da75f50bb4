export { StickerActions } from './actions';
export type { StickerRecord, StickerTypeRecord } from './formatters';
export { StickerReducer, StickerSelectors } from './slice';
