/*
 * Registers the community tab under its route, importing it lazily.
 */
import { lazyScreen } from '@/Components/lazyPart';
import { ROUTE_NAME } from '@/Navigation/service';

export const tabCommunityScreens = {
  [ROUTE_NAME.COMMUNITY]: lazyScreen(() => import('.')),
};
