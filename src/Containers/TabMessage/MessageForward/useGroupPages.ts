/*
 * Loads groups page by page into local state and hands them to usePages, which starts over when
 * the keyword changes. Each answer is joined to the rows held when it was asked for.
 */
import { useRef, useState } from 'react';

import { CONVERSATION_TYPE } from '@/Config/messages';
import { usePages } from '@/HOOK/usePages';
import { MessageServiceApi } from '@/Services/rest';
import { formatConversations, type ConversationRecord } from '@/State/Message';
import { getUniqueListBy } from '@/Utils/recordLists';

/** The user's groups, or those whose names hold the keyword. */
export const useGroupPages = (keyword: string) => {
  const [conversations, setConversations] = useState<ConversationRecord[]>([]);
  const newest = useRef({});
  return usePages(
    {
      rows: conversations,
      async ask({ offset, callback }) {
        const request = {};
        // A new object marks each request; a later one replaces it, and the answer to the earlier
        // one is then dropped below.
        newest.current = request;
        // Offset 0 starts from an empty list, so lastTs is undefined and the answer replaces the
        // old rows.
        const held = offset > 0 ? conversations : [];
        const reply = await MessageServiceApi.getConversations({
          keyword,
          conversationType: CONVERSATION_TYPE.GROUP,
          lastTs: held.at(-1)?.updatedAt,
        });
        if (newest.current !== request) return;
        if (reply.ok)
          setConversations(
            getUniqueListBy([...held, ...formatConversations(reply.data)], 'conversationCode'),
          );
        callback(reply.ok ? undefined : reply);
      },
    },
    [keyword],
  );
};
