import { UnbuiltScreen } from '@/Components/UnbuiltScreen';
import { ROUTE_NAME } from '@/Navigation/service';

export const tabMessageScreens = {
  [ROUTE_NAME.MESSAGE_DETAIL]: UnbuiltScreen,
  [ROUTE_NAME.MESSAGE_REACTION]: UnbuiltScreen,
  [ROUTE_NAME.MESSAGE_FORWARD]: UnbuiltScreen,
  [ROUTE_NAME.NEW_PAIR_MESSAGE]: UnbuiltScreen,
  [ROUTE_NAME.NEW_GROUP_MESSAGE]: UnbuiltScreen,
  [ROUTE_NAME.MESSAGE_MEDIA]: UnbuiltScreen,
  [ROUTE_NAME.ADD_MEMBER]: UnbuiltScreen,
  [ROUTE_NAME.MESSAGE_REACTION_STATISTIC]: UnbuiltScreen,
  [ROUTE_NAME.MESSAGE_MENU]: UnbuiltScreen,
  [ROUTE_NAME.MESSAGE_READERS_MODAL]: UnbuiltScreen,
  [ROUTE_NAME.VIEW_MEMBER]: UnbuiltScreen,
  [ROUTE_NAME.CHOOSE_NEW_MESSAGE_ADMIN]: UnbuiltScreen,
  [ROUTE_NAME.CONVERSATION]: UnbuiltScreen,
};
