import { GlobalDispatch } from '@/Utils/storeHandle';

import { MessageActions } from '../actions';
import { isUnsent } from '../messageList';
import { getUnderway } from '../underway';
import { readAllMessages } from './keepMessage';
import { CHECK_AFTER } from './times';

let timer: ReturnType<typeof setTimeout> | undefined;

const check = () => {
  timer = undefined;
  const unsent = readAllMessages().filter(isUnsent);
  for (const conversationCode of new Set(unsent.map((message) => message.conversationCode)))
    GlobalDispatch(MessageActions.verifyMessages({ conversationCode }));
  if (getUnderway().length > 0) checkLater();
};

/** What gets no answer has failed, also where its conversation is not open. */
export const checkLater = () => {
  timer ??= setTimeout(check, CHECK_AFTER);
};

export const stopChecking = () => {
  clearTimeout(timer);
  timer = undefined;
};
