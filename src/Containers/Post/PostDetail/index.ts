/*
 * Connects the post screen to the store. The post id in the route picks the comments, their counts
 * and states, and the post itself, while the two bound requests load them. `Props` is derived from
 * both maps, so `useCommentPages` is typed by what is selected here.
 */
import type { ScreenOf } from '@/Navigation/service';
import { CommentStoreActions, CommentStoreSelectors } from '@/State/CommentStore';
import { PostActions, PostSelectors } from '@/State/Post';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import { toId } from '@/Utils/toId';

import { PostDetail } from './PostDetail';

type ScreenProps = ScreenOf<'POST_DETAIL'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => {
  // Without a usable id this is 0, which `useCommentPages` takes for no post: it needs pages only
  // for ids above 0.
  const id = toId(route.params?.id) ?? 0;
  return {
    commentList: CommentStoreSelectors.selectCommentList(id)(store),
    commentCount: CommentStoreSelectors.selectCommentCount(id)(store),
    getCommentLoading: CommentStoreSelectors.selectCommentLoading(id)(store),
    holdsRefused: CommentStoreSelectors.selectHoldsRefused(id)(store),
    dataPost: PostSelectors.selectPostById(id)(store),
    loadingPost: PostSelectors.selectLoadingPost(store),
    hasPostFailed: PostSelectors.selectHasPostFailed(id)(store),
  };
};
const mapDispatchToProps = {
  getPostById: PostActions.getPostById,
  getComment: CommentStoreActions.getCommentRequest,
};

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(PostDetail);
