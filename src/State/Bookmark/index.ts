export { BookmarkActions, type BookmarkTarget } from './actions';
export type { LocationBookmarkEntry, PostBookmarkEntry, VoucherBookmarkEntry } from './records';
export { BookmarkReducer, BookmarkSelectors } from './slice';
