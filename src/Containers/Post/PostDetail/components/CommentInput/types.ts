import type { Ref } from 'react';

import type { FieldRef } from '@/Components/MentionInput';
import type { CommentDraft, CommentRecord, CommentStoreActions } from '@/State/CommentStore';
import type { UserRecord } from '@/State/Profile';
import type { StickerActions } from '@/State/Sticker';

type Send<Name extends keyof typeof CommentStoreActions> = (
  payload: Parameters<(typeof CommentStoreActions)[Name]>[0],
) => void;

export type { FieldRef };

/** What the screen tells the bar. */
export type CommentInputRef = {
  /** The next comment answers this one. */
  setReplyInformation: (comment: CommentRecord) => void;
  /** Puts a comment of the user's own into the bar, to be changed. */
  onUpdateComment: (comment: CommentRecord) => void;
  /** Gives up a change of a deleted comment, and an answer to it. */
  onDeleteComment: (comment: CommentRecord) => void;
};

/** The bar and its stickers lie at the foot of the view they stand in: give them the screen's own. */
export type CommentInputProps = {
  ref?: Ref<CommentInputRef>;
  postId: number;
  inputRef: FieldRef;
  /** Brings the new comment into view. */
  scrollToTop: () => void;
  onCreateChildCommentSuccess: (ids: { childCommentId: number; tempChildCommentId: number }) => void;
};

export type CommentInputViewProps = CommentInputProps & {
  avatar?: string | null;
  currentUser: UserRecord | null;
  createCommentLoading: boolean;
  /** What was typed when the screen was left. */
  draft?: CommentDraft;
  createComment: Send<'createCommentRequest'>;
  createChildComment: Send<'createChildCommentRequest'>;
  updateComment: Send<'updateCommentRequest'>;
  updateChildComment: Send<'updateChildCommentRequest'>;
  keepDraft: Send<'keepDraft'>;
  addStickerRecent: (payload: Parameters<typeof StickerActions.addStickerRecent>[0]) => void;
};
