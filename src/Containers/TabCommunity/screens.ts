import { UnbuiltScreen } from '@/Components/UnbuiltScreen';
import { ROUTE_NAME } from '@/Navigation/service';

export const tabCommunityScreens = {
  [ROUTE_NAME.COMMUNITY]: UnbuiltScreen,
};
