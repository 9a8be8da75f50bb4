import { UnbuiltScreen } from '@/Components/UnbuiltScreen';
import { ROUTE_NAME } from '@/Navigation/service';

export const tabContributeScreens = {
  [ROUTE_NAME.CONTRIBUTE]: UnbuiltScreen,
  [ROUTE_NAME.CONTRIBUTE_BY_TYPE]: UnbuiltScreen,
};
