export { CommentStoreActions } from './actions';
export {
  formatCommentItem,
  getBaseCommentInformation,
  handleChildCommentListFromServer,
  handleCommentListFromServer,
} from './formatters';
export type { CommentCount, CommentDraft, CommentRecord } from './records';
export { CommentStoreReducer, CommentStoreSelectors } from './slice';
