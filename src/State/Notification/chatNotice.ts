import { CommonActions, StackActions } from '@react-navigation/native';

import { dispatch, push, ROUTE_NAME } from '@/Navigation/service';
import { GlobalDispatch } from '@/Utils/storeHandle';
import { tellFailure } from '@/Utils/tellFailure';
import { getUserToken } from '@/Utils/tokens';

import { formatMessage, getConversationInfo, MessageActions } from '../Message';

/** Pages that lie on a conversation and are about nothing else. */
const ABOUT_CONVERSATION: string[] = [
  ROUTE_NAME.MESSAGE_REACTION,
  ROUTE_NAME.MESSAGE_REACTION_STATISTIC,
  ROUTE_NAME.MESSAGE_READERS_MODAL,
  ROUTE_NAME.MESSAGE_MENU,
  ROUTE_NAME.MESSAGE_MEDIA,
  ROUTE_NAME.VIEW_MEMBER,
];

/** Goes back to the conversation if the user is on such a page of it. The menu of a message goes in any case. */
const uncover = (conversationCode: string) =>
  dispatch((state) => {
    const under = state.routes.findLastIndex(({ name }) => !ABOUT_CONVERSATION.includes(name));
    const { name, params } = state.routes[under] ?? {};
    const isIt =
      name === ROUTE_NAME.MESSAGE_DETAIL &&
      (params as { conversationCode?: string }).conversationCode === conversationCode;
    const routes = state.routes
      .slice(0, isIt ? under + 1 : undefined)
      .filter((route) => route.name !== ROUTE_NAME.MESSAGE_REACTION);
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });

const openConversation = (conversationCode: string) => {
  dispatch(StackActions.popTo(ROUTE_NAME.MAIN, undefined, { merge: true }));
  uncover(conversationCode);
  push(ROUTE_NAME.MESSAGE_DETAIL, { conversationCode });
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
    if (error) tellFailure(error);
    else openConversation(conversationCode);
  };
  GlobalDispatch(MessageActions.getConversationsRequest({ callback }));
};
