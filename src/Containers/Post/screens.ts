import { lazyScreen } from '@/Components/lazyPart';
import { ReactionPost } from '@/Components/ReactionPost';
import { UnbuiltScreen } from '@/Components/UnbuiltScreen';
import { ROUTE_NAME } from '@/Navigation/service';

export const postScreens = {
  // Not loaded on demand: a finger that is held down waits for it.
  [ROUTE_NAME.REACTION_ACTION]: ReactionPost,
  [ROUTE_NAME.REVIEW_LOCATION_WITHOUT_BACKGROUND_POST]: UnbuiltScreen,
  [ROUTE_NAME.CREATE_POST]: UnbuiltScreen,
  [ROUTE_NAME.CREATE_SHARE_MY_MAP]: UnbuiltScreen,
  [ROUTE_NAME.POST_LIST]: UnbuiltScreen,
  [ROUTE_NAME.POST_DETAIL]: UnbuiltScreen,
  [ROUTE_NAME.POST_DETAIL_IMAGE]: lazyScreen(() => import('./PostDetailImage')),
  [ROUTE_NAME.TAG_LOCATION]: UnbuiltScreen,
  [ROUTE_NAME.TAG_USER]: UnbuiltScreen,
  [ROUTE_NAME.POST_REACTION_STATISTIC]: UnbuiltScreen,
  [ROUTE_NAME.SHARE_STATISTIC]: UnbuiltScreen,
  [ROUTE_NAME.TAG_USER_STATISTIC]: UnbuiltScreen,
  [ROUTE_NAME.SEARCH_COMMUNITY]: UnbuiltScreen,
  [ROUTE_NAME.REASON_BOX]: lazyScreen(() => import('./ReasonBox')),
  [ROUTE_NAME.CHANGE_ACCESS_TYPE]: lazyScreen(() => import('./ChangeAccessType')),
};
