/*
 * Maps route names to the components of the screens about posts. Apart from the reaction screen,
 * each entry gives lazyScreen a function with a dynamic import, so building this table does not
 * load those screens.
 */
import { lazyScreen } from '@/Components/lazyPart';
import { ReactionPost } from '@/Components/ReactionPost';
import { ROUTE_NAME } from '@/Navigation/service';

/**
 * The import paths have to be written out as literals, since the bundler must find them without
 * running the code. TagUser and TagUserStatistic, for example, offer their connected component as
 * the default export of the folder's index.
 */
export const postScreens = {
  // Not loaded on demand: a finger that is held down waits for it.
  [ROUTE_NAME.REACTION_ACTION]: ReactionPost,
  [ROUTE_NAME.REVIEW_LOCATION_WITHOUT_BACKGROUND_POST]: lazyScreen(
    () => import('./ReviewLocationWithoutBackgroundPost'),
  ),
  [ROUTE_NAME.CREATE_POST]: lazyScreen(() => import('./CreatePost')),
  [ROUTE_NAME.CREATE_SHARE_MY_MAP]: lazyScreen(() => import('./CreateShareMyMap')),
  [ROUTE_NAME.POST_LIST]: lazyScreen(() => import('./PostList')),
  [ROUTE_NAME.POST_DETAIL]: lazyScreen(() => import('./PostDetail')),
  [ROUTE_NAME.POST_DETAIL_IMAGE]: lazyScreen(() => import('./PostDetailImage')),
  [ROUTE_NAME.TAG_LOCATION]: lazyScreen(() => import('./TagLocation')),
  [ROUTE_NAME.TAG_USER]: lazyScreen(() => import('./TagUser')),
  [ROUTE_NAME.POST_REACTION_STATISTIC]: lazyScreen(() => import('./ReactionStatistic')),
  [ROUTE_NAME.SHARE_STATISTIC]: lazyScreen(() => import('./ShareStatistic')),
  [ROUTE_NAME.TAG_USER_STATISTIC]: lazyScreen(() => import('./TagUserStatistic')),
  [ROUTE_NAME.SEARCH_COMMUNITY]: lazyScreen(() => import('./SearchCommunity')),
  [ROUTE_NAME.REASON_BOX]: lazyScreen(() => import('./ReasonBox')),
  [ROUTE_NAME.CHANGE_ACCESS_TYPE]: lazyScreen(() => import('./ChangeAccessType')),
};
