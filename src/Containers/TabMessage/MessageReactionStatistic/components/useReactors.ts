/*
 * Starts from the reactions that the message carries and lets `usePages` ask the service for the
 * rest, each further page going on from the `createdAt` of the last row held. Every request ends
 * in the callback, with the error if it failed.
 */
import { useState } from 'react';

import type { ReactionTab } from '@/Components/ReactionTabs';
import { PAGE_LIMIT } from '@/Config/paging';
import { usePages, type PageRequest } from '@/HOOK/usePages';
import { MessageServiceApi, needData, type ServerMessageReaction } from '@/Services/rest';
import type { MessageRecord } from '@/State/Message';

/** Those who gave one kind of reaction, or any. The message itself brings the newest of all kinds. */
export const useReactors = (message: MessageRecord, { emoticonId, emotionTotal }: ReactionTab) => {
  const [rows, setRows] = useState(() =>
    message.emoticons.filter((reaction) => !emoticonId || reaction.emoticonId === emoticonId),
  );
  // Fixed at the first render: with 0 rows of 3 the service is asked at once, with 3 of 3 it is
  // not.
  const [isNeeded] = useState(rows.length < Math.min(emotionTotal, PAGE_LIMIT.MESSAGE_EMOTION));

  const ask = async ({ offset, callback }: PageRequest) => {
    // Offset 0 starts over: no date is sent, and the answer replaces the rows.
    const held = offset > 0 ? rows : [];
    const lastCreatedAt = held.at(-1)?.createdAt;
    try {
      const reply = await MessageServiceApi.getEmoticons({
        messageId: message.id,
        emoticonId,
        lastCreatedAt,
      });
      const answer: unknown = needData(reply);
      if (!Array.isArray(answer)) throw new Error('No list of reactions');
      const page = answer as ServerMessageReaction[];
      // Pages may overlap, and a person already held must not appear twice.
      const ids = new Set(held.map(({ userId }) => userId));
      setRows([...held, ...page.filter(({ userId }) => !ids.has(userId))]);
      callback();
    } catch (error) {
      callback(error);
    }
  };
  return usePages({ rows, hasMore: rows.length < emotionTotal, isNeeded, ask: (page) => void ask(page) });
};
