import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import type { EMOTICON_TYPE } from '@/Config/emoticons';

import { addEarlyChange } from '../earlyChanges';
import { getNewEmoticonStatistics } from '../Post/reactions';
import { MessageActions as A } from './actions';
import type { MessageRecord } from './records';
import { getMessages, type MessageState } from './state';

const findMessage = (state: MessageState, id: string) => {
  for (const [code, list] of Object.entries(state.jsonMessages)) {
    const place = getMessages(state, code).findIndex((message) => message.id === id);
    if (place >= 0) return list[place];
  }
  return undefined;
};

const react = (message: MessageRecord, next?: string) => {
  message.emoticonStatistics = getNewEmoticonStatistics({
    emoticonStatistics: message.emoticonStatistics.map(({ emoticonId, count }) => ({
      emoticonType: emoticonId as EMOTICON_TYPE,
      count,
    })),
    previousEmoticonType: message.emoticonReacted?.emoticonId as EMOTICON_TYPE | undefined,
    nextEmoticonType: next as EMOTICON_TYPE | undefined,
  }).map(({ emoticonType, count }) => ({ emoticonId: emoticonType, count }));
  message.reacted = !!next;
  message.emoticonReacted = next ? { emoticonId: next } : undefined;
};

/** The signed-in user's reactions on messages. */
export const addReactions = (builder: Pick<ActionReducerMapBuilder<MessageState>, 'addMatcher'>) =>
  addEarlyChange(builder, A.reactMessageRequest, {
    open: (state) => state.earlyReactions,
    values: ({ messageId, emoticonId }): Record<string, string | undefined> => ({
      [messageId]: emoticonId || undefined,
    }),
    find: findMessage,
    read: (message) => message.emoticonReacted?.emoticonId,
    show: react,
  });
