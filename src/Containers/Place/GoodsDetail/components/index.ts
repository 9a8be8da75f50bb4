export { CommentItem } from './CommentItem';
export { YourComment, type YourCommentRef } from './YourComment';
