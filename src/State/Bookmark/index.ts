export { BookmarkActions, type BookmarkTarget } from './actions';
export { formatListPostBookmark, formatListVoucherBookmark, formatPostBookmark } from './formatters';
export type { LocationBookmarkEntry, PostBookmarkEntry, VoucherBookmarkEntry } from './records';
export { BookmarkReducer, BookmarkSelectors } from './slice';
