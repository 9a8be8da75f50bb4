import { LAYOUT_ANIMATION_TYPE } from '@/Constants/press';
import { setLayoutAnimation } from '@/Utils/layout';
import { isMessageDetailScreenOnTop } from '@/Utils/navigationState';
import { getState, GlobalDispatch } from '@/Utils/storeHandle';

import { MessageActions } from '../actions';
import { findCopy } from '../messageList';
import type { MessageRecord } from '../records';
import { MessageSelectors } from '../selectors';
import { getMessages, type MessageState } from '../state';

const readState = () => (getState() as unknown as { message: MessageState }).message;

export const readMessages = (conversationCode: string) => getMessages(readState(), conversationCode);
/** Unless they are just being asked for. */
export const checkIsBehind = (code: string) =>
  MessageSelectors.selectIsBehind(code)({ message: readState() }) && !readState().refreshingMessages[code];
export const readAllMessages = () => Object.values(readState().jsonMessages).flat();

/** Moves the rows of a conversation softly to their new places; other screens stand still. */
export const animate = (conversationCode: string) => {
  if (isMessageDetailScreenOnTop(conversationCode))
    setLayoutAnimation(LAYOUT_ANIMATION_TYPE.EASE_IN_EASE_OUT);
};

type Options = Omit<Parameters<typeof MessageActions.updateOrSaveMessage>[0], 'targetMessage'>;

/** Puts a message, or what is new of it, into the store. */
export const keepMessage = (targetMessage: MessageRecord, options?: Options) => {
  const { conversationCode, uploadMediaProgress } = targetMessage;
  if (uploadMediaProgress || !findCopy(readMessages(conversationCode), targetMessage))
    animate(conversationCode);
  GlobalDispatch(MessageActions.updateOrSaveMessage({ targetMessage, ...options }));
};
