import { lifecycle } from '@/Device/lifecycle';
import { ROUTE_NAME } from '@/Navigation/service';
import { removeScreens, type NavigationHandle } from '@/Utils/navigationState';

const ITS_SCREENS = [
  ROUTE_NAME.MESSAGE_DETAIL,
  ROUTE_NAME.MESSAGE_MENU,
  ROUTE_NAME.VIEW_MEMBER,
  ROUTE_NAME.CHOOSE_NEW_MESSAGE_ADMIN,
];

/** Takes the user back to where they were before they opened a conversation that has ended for them. */
export const closeConversation = (navigation: NavigationHandle, conversationCode: string) =>
  lifecycle.nextFrame(() =>
    removeScreens(navigation, ITS_SCREENS, (params) => params?.conversationCode === conversationCode),
  );
