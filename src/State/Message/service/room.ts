import { EVENT_TYPING_TIMEOUT } from '@/Config/chat';
import type { BLOCK_MESSAGE_STATUS } from '@/Config/messages';
import { SOCKET_EVENT } from '@/Config/socketEvents';
import { GlobalDispatch } from '@/Utils/storeHandle';

import { MessageActions } from '../actions';
import { getSocket, isConnected } from './connection';
import { updateBlockStatus } from './incoming';
import { checkIsBehind, readMessages } from './keepMessage';
import { CHECK_AFTER, REJOIN_AFTER } from './times';

type Person = { id: number; name?: string; avatar?: string };
type Typing = { user: Person; conversationCode: string };
type Joined = { roomId?: string; blockStatus?: BLOCK_MESSAGE_STATUS } | null;

/** The conversations that are open, with what looks after each of them. */
const rooms = new Map<string, ReturnType<typeof setInterval>>();

const join = (code: string, whenJoined?: () => void) => {
  const ask = (whenHeard: () => void) =>
    getSocket()?.emit(SOCKET_EVENT.JOIN_ROOM, code, (joined: Joined) => {
      whenHeard();
      updateBlockStatus(joined?.roomId, joined?.blockStatus);
      whenJoined?.();
    });
  const askAgain = () => {
    // A new line joins by itself.
    if (!rooms.has(code) || !isConnected()) return;
    ask(() => undefined);
    whenJoined?.();
  };
  const timer = setTimeout(askAgain, REJOIN_AFTER);
  ask(() => clearTimeout(timer));
};

/** From now on all that happens in the conversation comes at once, and not as push messages. */
export const subscribeConversation = (code?: string | null) => {
  if (!code) return;
  clearInterval(rooms.get(code));
  rooms.set(code, setInterval(catchUp, CHECK_AFTER, code));
  if (isConnected()) join(code);
  else getSocket();
};

export const unSubscribeConversation = (code?: string | null) => {
  if (!code || !rooms.has(code)) return;
  clearInterval(rooms.get(code));
  rooms.delete(code);
  if (isConnected()) getSocket()?.emit(SOCKET_EVENT.LEAVE_ROOM, code);
};

const refresh = (conversationCode: string) =>
  GlobalDispatch(MessageActions.getMessagesRequest({ conversationCode }));

/** Where a refresh has failed. An empty list tells of that, and offers a retry. */
const catchUp = (code: string) => {
  if (isConnected() && readMessages(code).length > 0 && checkIsBehind(code)) refresh(code);
};

export const refreshRooms = () => [...rooms.keys()].forEach(refresh);

/** On a new line: what was written while there was none is read once nothing more can be missed. */
export const rejoinRooms = () => {
  for (const code of rooms.keys()) join(code, () => refresh(code));
};

/** Sends an event only if there is a line: later it would be of no use. */
const tellNow = (event: string, { user, conversationCode }: Typing) => {
  const socket = getSocket();
  if (socket?.connected) socket.emit(event, user, conversationCode);
};

let typing: { code: string; timer: ReturnType<typeof setTimeout> } | undefined;

export const stopTyping = (given: Typing) => {
  clearTimeout(typing?.timer);
  typing = undefined;
  tellNow(SOCKET_EVENT.STOP_TYPING, given);
};

/** Call it for every key: the others are told once, and again after a while. */
export const startTyping = (given: Typing) => {
  const { conversationCode: code } = given;
  if (typing?.code === code) return;
  clearTimeout(typing?.timer);
  typing = { code, timer: setTimeout(stopTyping, EVENT_TYPING_TIMEOUT, given) };
  tellNow(SOCKET_EVENT.START_TYPING, given);
};

export const leaveRooms = () => {
  for (const timer of rooms.values()) clearInterval(timer);
  rooms.clear();
  clearTimeout(typing?.timer);
  typing = undefined;
};

type Reading = { user: Person; messageId: string; conversationCode: string; lastMessageTime?: string };

export const readMessage = ({ user, messageId, conversationCode, lastMessageTime }: Reading) =>
  void getSocket()?.emit(SOCKET_EVENT.READ_MESSAGE, user, messageId, conversationCode, lastMessageTime);

export const addScreenshotMessage = (notice: { conversationCode: string; hash: string }) =>
  void getSocket()?.emit(SOCKET_EVENT.SEND_SCREENSHOT_MESSAGE, notice);
