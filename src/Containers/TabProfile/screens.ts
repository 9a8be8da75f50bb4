/*
 * Maps route names to the screens of the profile tab. Each screen sits behind a function that
 * calls `import()`, so evaluating this module does not in itself load them. A new screen needs an
 * entry here under its `ROUTE_NAME` key.
 */
import { lazyScreen } from '@/Components/lazyPart';
import { ROUTE_NAME } from '@/Navigation/service';

/**
 * Kept in a constant because two routes, for showing and for updating, use it. Both entries then
 * hold the very same component.
 */
const ProfileInformation = lazyScreen(() => import('./ProfileInformation'));
/**
 * Shared in the same way by the routes `PROFILE` and `OTHER_PROFILE`.
 */
const TabProfile = lazyScreen(() => import('./TabProfile'));

/**
 * The paths are written out as literals because Metro resolves `import()` while bundling; a path
 * put together at run time could not be found.
 */
export const tabProfileScreens = {
  [ROUTE_NAME.POLICY]: lazyScreen(() => import('./Policy')),
  [ROUTE_NAME.PROFILE_INFORMATION]: ProfileInformation,
  [ROUTE_NAME.UPDATE_PROFILE_INFORMATION]: ProfileInformation,
  [ROUTE_NAME.PROFILE_BOOKMARK]: lazyScreen(() => import('./ProfileBookmark')),
  [ROUTE_NAME.OTHER_PROFILE]: TabProfile,
  [ROUTE_NAME.NOTIFICATION]: lazyScreen(() => import('./Notification')),
  [ROUTE_NAME.PROFILE_FOLLOW]: lazyScreen(() => import('./FollowList')),
  [ROUTE_NAME.FOLLOW_REQUEST_LIST]: lazyScreen(() => import('./FollowRequestList')),
  [ROUTE_NAME.FOLLOW_RECOMMEND_LIST]: lazyScreen(() => import('./FollowRecommendList')),
  [ROUTE_NAME.FOLLOW_FOLLOWING_REQUEST_LIST]: lazyScreen(() => import('./FollowingRequestList')),
  [ROUTE_NAME.PROFILE_FEEDBACK]: lazyScreen(() => import('./ProfileFeedback')),
  [ROUTE_NAME.PROFILE_MENU]: lazyScreen(() => import('./ProfileOptions')),
  [ROUTE_NAME.NOTIFICATION_LOCATION_NOT_AVAILABLE]: lazyScreen(
    () => import('./NotificationLocationNotAvailable'),
  ),
  [ROUTE_NAME.NOTIFICATION_GOODS_NOT_AVAILABLE]: lazyScreen(() => import('./NotificationGoodsNotAvailable')),
  [ROUTE_NAME.PROFILE_SEND_FEEDBACK]: lazyScreen(() => import('./ProfileSendFeedback')),
  [ROUTE_NAME.NOTIFICATION_FEEDBACK_POST]: lazyScreen(() => import('./FeedBackPostBlocked')),
  [ROUTE_NAME.PROFILE]: TabProfile,
  [ROUTE_NAME.PROFILE_SETTING]: lazyScreen(() => import('./ProfileSetting')),
  [ROUTE_NAME.PROFILE_POST_TIME_DETAIL]: lazyScreen(() => import('./ProfilePostTimeDetail')),
  [ROUTE_NAME.PROFILE_POST_LOCATION_DETAIL]: lazyScreen(() => import('./ProfilePostLocationDetail')),
  [ROUTE_NAME.NOTIFICATION_SETTING]: lazyScreen(() => import('./NotificationSetting')),
  [ROUTE_NAME.BLOCKED_LIST]: lazyScreen(() => import('./BlockedList')),
  [ROUTE_NAME.PROFILE_SEARCH_POST]: lazyScreen(() => import('./ProfileSearchPost')),
  [ROUTE_NAME.REASON_DELETE_USER]: lazyScreen(() => import('./ReasonDeleteUser')),
};
