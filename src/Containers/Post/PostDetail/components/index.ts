export { Comment } from './Comment';
export { CommentInput, type CommentInputProps, type CommentInputRef } from './CommentInput';
export { CommentItem } from './CommentItem';
export { EmptyContent } from './EmptyContent';
