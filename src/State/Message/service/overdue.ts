import { GlobalDispatch } from '@/Utils/storeHandle';

import { MessageActions } from '../actions';
import { hasFailed, isUnsent } from '../messageList';
import { readAllMessages } from './keepMessage';
import { CHECK_AFTER } from './times';

let timer: ReturnType<typeof setTimeout> | undefined;

const check = () => {
  timer = undefined;
  const waiting = readAllMessages().filter((message) => isUnsent(message) && !hasFailed(message));
  for (const conversationCode of new Set(waiting.map((message) => message.conversationCode)))
    GlobalDispatch(MessageActions.verifyMessages({ conversationCode }));
  if (waiting.length > 0) checkLater();
};

/** What gets no answer has failed, also where its conversation is not open. */
export const checkLater = () => {
  timer ??= setTimeout(check, CHECK_AFTER);
};

export const stopChecking = () => {
  clearTimeout(timer);
  timer = undefined;
};
