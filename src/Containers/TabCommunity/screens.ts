import { lazy } from 'react';

import { ROUTE_NAME } from '@/Navigation/service';

export const tabCommunityScreens = {
  [ROUTE_NAME.COMMUNITY]: lazy(() => import('.')),
};
