/*
 * Connects a comment row to the store: the id of the comment selects its replies, their counts on
 * both sides and the two loading flags, and the action that requests more replies is bound beside
 * them.
 */
import { CommentStoreActions, CommentStoreSelectors, type CommentRecord } from '@/State/CommentStore';
import { PostSelectors } from '@/State/Post';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { isEqualWithoutNil } from '@/Utils/comparisons';
import { connectV2, type BoundProps } from '@/Utils/connect';

import type { RowProps } from '../types';
import { CommentView } from './Comment';

type OwnProps = RowProps & {
  item: CommentRecord;
};

/**
 * Everything about replies is looked up by item.id, so this expects a comment that heads a thread,
 * not a reply.
 */
const mapStateToProps = (store: RootState, { postId, item }: OwnProps) => ({
  isPostCreator: isEqualWithoutNil(
    PostSelectors.selectPostCreatorId(postId)(store),
    ProfileSelectors.selectCurrentUserId(store),
  ),
  childCommentList: CommentStoreSelectors.selectChildCommentList(item.id)(store),
  childCommentCount: CommentStoreSelectors.selectChildCommentCount(item.id)(store),
  childCommentLoading: CommentStoreSelectors.selectChildCommentLoading(item.id)(store),
  getChildCommentPreviousLoading: CommentStoreSelectors.selectChildCommentPreviousLoading(item.id)(store),
});
const mapDispatchToProps = { getChildComment: CommentStoreActions.getChildCommentRequest };

/**
 * Derived from the two maps, so a selector added there reaches the view's types by itself.
 */
export type Props = OwnProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export const Comment = connectV2(mapStateToProps, mapDispatchToProps)(CommentView);
