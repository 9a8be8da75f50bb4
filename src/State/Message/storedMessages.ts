import { weakMapMemoize } from '@reduxjs/toolkit';

import { keepRecent } from '../boundedStorage';
import { isUnsent } from './messageList';
import type { MessageRecord } from './records';
import type { MessageState } from './state';

const MAX_CONVERSATIONS = 20;
/** How many messages of a conversation are stored: one page. */
const MAX_MESSAGES = 30;

const keepConversations = keepRecent<MessageRecord[]>(MAX_CONVERSATIONS);

/** The newest messages of the conversations that changed last, and all that still have to be sent. */
export const chooseStored = (lists: Record<string, MessageRecord[]>) => {
  const recent = keepConversations(lists, undefined);
  const chosen = Object.entries(lists).map(([code, messages]) => {
    const max = code in recent ? MAX_MESSAGES : 0;
    return [code, messages.filter((message, place) => place < max || isUnsent(message))] as const;
  });
  return Object.fromEntries(chosen.filter(([, messages]) => messages.length > 0));
};

const describeWaiting = weakMapMemoize((messages: MessageRecord[]) =>
  messages
    .filter(isUnsent)
    .map(({ hash, status }) => `${hash} ${status}`)
    .join(),
);

/** Another text whenever something changes that this device alone knows: what is being written, and what waits. */
export const describeOwn = weakMapMemoize(({ jsonMessages, backupInputObj }: MessageState) =>
  [
    ...Object.entries(backupInputObj).map(
      ([code, { text, replyMessage }]) => `${code} ${replyMessage?.id} ${text}`,
    ),
    ...Object.values(jsonMessages).map((messages) => describeWaiting(messages)),
  ].join(''),
);
