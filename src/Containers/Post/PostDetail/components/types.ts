import type { RefObject } from 'react';
import type { View } from 'react-native';

import type { CommentRecord } from '@/State/CommentStore';

import type { CommentInputProps, CommentInputRef } from './CommentInput';

/** What the screen gives to all of its rows. */
export type RowProps = Pick<CommentInputProps, 'onCreateChildCommentSuccess'> & {
  postId: number;
  commentInputRef: RefObject<CommentInputRef | null>;
  onReply: (comment: CommentRecord) => void;
  /** Hears which view shows a comment; what it returns ends that. */
  onRow: (comment: CommentRecord, view: View | null) => (() => void) | undefined;
  /** The key of the comment that the screen was opened for. */
  targetKey?: string;
};
