import { lazyScreen } from '@/Components/lazyPart';
import { ROUTE_NAME } from '@/Navigation/service';

export const tabContributeScreens = {
  [ROUTE_NAME.CONTRIBUTE]: lazyScreen(() => import('./Contribute')),
  [ROUTE_NAME.CONTRIBUTE_BY_TYPE]: lazyScreen(() => import('./ContributeByType')),
};
