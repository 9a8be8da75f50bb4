/*
 * Binds the comment bar to the store, so that the view gets its state and its actions as props.
 * The wrapper passes its ref on to the view, which is how a screen reaches the methods of
 * CommentInputRef.
 */
import { CommentStoreActions, CommentStoreSelectors } from '@/State/CommentStore';
import { ProfileSelectors } from '@/State/Profile';
import { StickerActions } from '@/State/Sticker';
import { connectV2 } from '@/Utils/connect';

import { CommentInputView } from './CommentInput';
import type { CommentInputProps } from './types';

/**
 * Built from what the selectors themselves take. selectDraft is a factory, so the state type is
 * read from the selector it returns, whereas selectCurrentUser takes the state directly.
 */
type Store = Parameters<ReturnType<typeof CommentStoreSelectors.selectDraft>>[0] &
  Parameters<typeof ProfileSelectors.selectCurrentUser>[0];

/**
 * Loading flag and draft are looked up by postId: a bar given another post reads that post's
 * values.
 */
const mapStateToProps = (store: Store, { postId }: CommentInputProps) => ({
  avatar: ProfileSelectors.selectCurrentUserAvatar(store),
  currentUser: ProfileSelectors.selectCurrentUser(store),
  createCommentLoading: CommentStoreSelectors.selectCreateCommentLoading(postId)(store),
  draft: CommentStoreSelectors.selectDraft(postId)(store),
});

const mapDispatchToProps = {
  createComment: CommentStoreActions.createCommentRequest,
  createChildComment: CommentStoreActions.createChildCommentRequest,
  updateComment: CommentStoreActions.updateCommentRequest,
  updateChildComment: CommentStoreActions.updateChildCommentRequest,
  keepDraft: CommentStoreActions.keepDraft,
  addStickerRecent: StickerActions.addStickerRecent,
};

/** The bar in which a comment on a post is written, answered or changed. */
export const CommentInput = connectV2(mapStateToProps, mapDispatchToProps, null, { forwardRef: true })(
  CommentInputView,
);

export type { CommentInputProps, CommentInputRef } from './types';
