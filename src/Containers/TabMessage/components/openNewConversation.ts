import { push, ROUTE_NAME } from '@/Navigation/service';
import { removeScreens, type NavigationHandle } from '@/Utils/navigationState';

/** Milliseconds until the conversation covers the screens before it. */
const OPENING = 400;

const CHOSEN_ON = [ROUTE_NAME.NEW_PAIR_MESSAGE, ROUTE_NAME.NEW_GROUP_MESSAGE];

/** Opens a conversation in place of the screens on which its people were chosen. */
export const openNewConversation = (navigation: NavigationHandle, conversationCode: string) => {
  push(ROUTE_NAME.MESSAGE_DETAIL, { conversationCode });
  setTimeout(() => removeScreens(navigation, CHOSEN_ON), OPENING);
};
