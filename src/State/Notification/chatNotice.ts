import { StackActions } from '@react-navigation/native';

import { dispatch, push, ROUTE_NAME } from '@/Navigation/service';
import { isMessageDetailScreenOnTop, removeScreens } from '@/Utils/navigationState';
import { GlobalDispatch } from '@/Utils/storeHandle';
import { getUserToken } from '@/Utils/tokens';

import { formatMessage, getConversationInfo, MessageActions } from '../Message';

/** Milliseconds for the new screen to slide in before those under it go. */
const AFTER_OPENING = 1000;

let closing: ReturnType<typeof setTimeout> | undefined;

const openConversation = (conversationCode: string) => {
  clearTimeout(closing);
  dispatch(StackActions.popTo(ROUTE_NAME.MAIN, undefined, { merge: true }));
  removeScreens({ dispatch }, [ROUTE_NAME.MESSAGE_REACTION]);
  if (isMessageDetailScreenOnTop(conversationCode)) return;
  push(ROUTE_NAME.MESSAGE_DETAIL, { conversationCode });
  const isOther = (params?: Record<string, unknown>) =>
    !!params?.conversationCode && params.conversationCode !== conversationCode;
  closing = setTimeout(() => {
    // The user may have gone on to another conversation.
    if (isMessageDetailScreenOnTop(conversationCode))
      removeScreens({ dispatch }, [ROUTE_NAME.MESSAGE_DETAIL], isOther);
  }, AFTER_OPENING);
};

/** Opens the conversation of a chat message; one that the app does not hold yet is loaded first. */
export const openChatNotice = (message?: string) => {
  const { conversationCode } = formatMessage(message);
  if (!conversationCode || !getUserToken()) return;
  if (getConversationInfo(conversationCode)) {
    openConversation(conversationCode);
    return;
  }
  const callback = (error?: unknown) => {
    if (!error) openConversation(conversationCode);
  };
  GlobalDispatch(MessageActions.getConversationsRequest({ callback }));
};
