export { StickerActions } from './actions';
export {
  formatSticker,
  formatStickerType,
  getNewStickerRecentList,
  type StickerRecord,
  type StickerTypeRecord,
} from './formatters';
export { StickerReducer, StickerSelectors } from './slice';
