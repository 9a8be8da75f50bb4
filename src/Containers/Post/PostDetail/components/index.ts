export { Comment } from './Comment';
export { CommentInput, type CommentInputProps, type CommentInputRef } from './CommentInput';
export { EmptyContent } from './EmptyContent';
