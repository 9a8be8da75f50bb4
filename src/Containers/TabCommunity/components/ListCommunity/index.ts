/*
 * Connects one feed view to the store for three feeds at once. The type prop picks a selector and
 * a request from a table, so the view below gets the same postList and getPostList props whichever
 * feed it shows.
 */
import { TAB_COMMUNITY } from '@/Config/community';
import { CommunityActions, CommunitySelectors } from '@/State/Community';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import type { FeedProps } from '../FeedList';
import { ListCommunity as View } from './ListCommunity';

/** The feeds that everybody sees. */
export type FeedType = Exclude<TAB_COMMUNITY, typeof TAB_COMMUNITY.FOLLOW>;
type OwnProps = FeedProps & { type: FeedType };

/**
 * Needs an entry for each FeedType: both mapping functions index it by type without a fallback, so
 * a new public feed must be added here too.
 */
const FEEDS = {
  [TAB_COMMUNITY.EXPERIENCE_SHARING]: {
    postList: CommunitySelectors.getExperiencePostList,
    getPostList: CommunityActions.getExperiencePostListRequest,
  },
  [TAB_COMMUNITY.PLAN_SHARING]: {
    postList: CommunitySelectors.getSharePlanPostList,
    getPostList: CommunityActions.getSharePlanPostListRequest,
  },
  [TAB_COMMUNITY.LOCATION_RATING]: {
    postList: CommunitySelectors.getReviewPostList,
    getPostList: CommunityActions.getReviewPostListRequest,
  },
};

/**
 * Takes the component's own props as well as the store, since the type decides which list is read.
 */
const mapStateToProps = (store: RootState, { type }: OwnProps) => ({
  currentUserAvatar: ProfileSelectors.selectCurrentUserAvatar(store),
  currentUserId: ProfileSelectors.selectCurrentUserId(store),
  token: ProfileSelectors.selectToken(store),
  postList: FEEDS[type].postList(store),
});
type GetPostList = (typeof FEEDS)[FeedType]['getPostList'];
/**
 * The payload type is the union over the three requests, and void drops the result of dispatch, so
 * callers learn the outcome through the callback in the payload.
 */
const mapDispatchToProps = (dispatch: (action: ReturnType<GetPostList>) => unknown, { type }: OwnProps) => ({
  getPostList: (...payload: Parameters<GetPostList>) => void dispatch(FEEDS[type].getPostList(...payload)),
});

export type Props = OwnProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
/** One of the public feeds. */
export const ListCommunity = connectV2(mapStateToProps, mapDispatchToProps)(View);
