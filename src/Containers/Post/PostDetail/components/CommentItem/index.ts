/*
 * Binds a comment row to the store and defines the full props that its view and logic work with.
 * Both of those import Props from here as a type only, which keeps the circle between the files
 * out of the running code.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { CommentStoreActions, CommentStoreSelectors, type CommentRecord } from '@/State/CommentStore';
import { ReactionSocialActions } from '@/State/ReactionSocial';
import { connectV2, type BoundProps } from '@/Utils/connect';

import type { RowProps } from '../types';
import { CommentItemView } from './CommentItem';

type OwnProps = RowProps & {
  /** A comment or a reply. */
  item: CommentRecord;
  /** The user has written the post. */
  isPostCreator: boolean;
  sizeAvatar?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

const mapStateToProps = { deleteCommentLoading: CommentStoreSelectors.selectDeleteCommentLoading };
const mapDispatchToProps = {
  reaction: ReactionSocialActions.reactionSocialRequest,
  createComment: CommentStoreActions.createCommentRequest,
  createChildComment: CommentStoreActions.createChildCommentRequest,
  deleteComment: CommentStoreActions.deleteCommentRequest,
};

/**
 * Derived from the two maps, so an action or selector added to them reaches the view and the logic
 * without being declared again.
 */
export type Props = OwnProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export const CommentItem = connectV2(mapStateToProps, mapDispatchToProps)(CommentItemView);
