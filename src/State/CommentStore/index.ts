export { CommentStoreActions } from './actions';
export { getNewestTime, getOldestTime } from './cursor';
export { handleCommentListFromServer } from './formatters';
export type { CommentDraft, CommentRecord } from './records';
export { CommentStoreReducer, CommentStoreSelectors } from './slice';
