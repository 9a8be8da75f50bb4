export { BookmarkActions } from './actions';
export type { LocationBookmarkEntry, VoucherBookmarkEntry } from './records';
export { BookmarkReducer, BookmarkSelectors } from './slice';
