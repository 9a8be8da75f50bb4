/*
 * Connects the feed of followed users to the store, giving it the posts, the number still to come
 * and the request that loads them.
 */
import { CommunityActions, CommunitySelectors } from '@/State/Community';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import type { FeedProps } from '../FeedList';
import { ListPostFollowing as View } from './ListPostFollowing';

const mapStateToProps = {
  // Undefined while there is no current user. The view compares it with the count it last knew, to
  // decide whether to refresh when the user comes back.
  followCount: (store: RootState) => ProfileSelectors.selectCurrentUser(store)?.totalFollowing,
  totalNext: CommunitySelectors.getFollowingPostTotalNext,
  postList: CommunitySelectors.getFollowingPostList,
};
const mapDispatchToProps = { getPostList: CommunityActions.getFollowingPostListRequest };

export type Props = FeedProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
/** The posts of the users whom the current one follows, newest first. */
export const ListPostFollowing = connectV2(mapStateToProps, mapDispatchToProps)(View);
