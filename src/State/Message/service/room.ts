import { EVENT_TYPING_TIMEOUT } from '@/Config/chat';
import type { BLOCK_MESSAGE_STATUS } from '@/Config/messages';
import { getCurrentRoute, ROUTE_NAME } from '@/Navigation/service';
import { GlobalDispatch } from '@/Utils/storeHandle';

import { MessageActions } from '../actions';
import { getSocket } from './connection';
import { updateBlockStatus } from './incoming';

type Person = { id: number; name?: string; avatar?: string };
type Typing = { user: Person; conversationCode: string };
type Joined = { roomId?: string; blockStatus?: BLOCK_MESSAGE_STATUS } | null;

/** From now on all that happens in the conversation comes at once, and not as push messages. */
export const subscribeConversation = (code?: string | null, whenJoined?: () => void) => {
  if (!code) return;
  getSocket()?.emit('joinRoom', code, (joined: Joined) => {
    updateBlockStatus(joined?.roomId, joined?.blockStatus);
    whenJoined?.();
  });
};

export const unSubscribeConversation = (code?: string | null) => {
  if (code) getSocket()?.emit('leaveRoom', code);
};

const getOpenConversation = () => {
  const { name, params } = getCurrentRoute();
  return name === ROUTE_NAME.MESSAGE_DETAIL ? (params?.conversationCode as string | undefined) : undefined;
};

export const refreshMessagesDetail = () => {
  const conversationCode = getOpenConversation();
  if (conversationCode) GlobalDispatch(MessageActions.getMessagesRequest({ conversationCode }));
};

/** Goes on with the open conversation after the line was lost: what was written meanwhile is read once it is joined. */
export const rejoinConversation = () => subscribeConversation(getOpenConversation(), refreshMessagesDetail);

/** Nobody wants to know of it later. */
const tellNow = (event: string, { user, conversationCode }: Typing) => {
  const socket = getSocket();
  if (socket?.connected) socket.emit(event, user, conversationCode);
};

let typing: { code: string; timer: ReturnType<typeof setTimeout> } | undefined;

export const stopTyping = (given: Typing) => {
  clearTimeout(typing?.timer);
  typing = undefined;
  tellNow('stopTyping', given);
};

/** For every key: the others hear of it once, and again after a while. */
export const startTyping = (given: Typing) => {
  const { conversationCode: code } = given;
  if (typing?.code === code) return;
  clearTimeout(typing?.timer);
  typing = { code, timer: setTimeout(stopTyping, EVENT_TYPING_TIMEOUT, given) };
  tellNow('startTyping', given);
};

export const forgetTyping = () => {
  clearTimeout(typing?.timer);
  typing = undefined;
};

type Reading = { user: Person; messageId: string; conversationCode: string; lastMessageTime?: string };

export const readMessage = ({ user, messageId, conversationCode, lastMessageTime }: Reading) =>
  void getSocket()?.emit('readMessage', user, messageId, conversationCode, lastMessageTime);

export const addScreenshotMessage = (notice: { conversationCode: string; hash: string }) =>
  void getSocket()?.emit('addScreenshotMessage', notice);
