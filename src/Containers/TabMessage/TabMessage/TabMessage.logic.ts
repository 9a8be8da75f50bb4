import { useMemo } from 'react';

import { SHORT_PAUSE, useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { useHandlers } from '@/HOOK/useHandlers';
import { useOnReturn } from '@/HOOK/useOnReturn';
import { usePages } from '@/HOOK/usePages';
import { push, ROUTE_NAME } from '@/Navigation/service';

import type { Props } from '.';
import { getConversationsToShow } from './conversationsToShow';

export const useTabMessageLogic = ({ conversations, foundConversations, getConversations }: Props) => {
  const [keyword, ON_CHANGE_KEYWORD, inputSearchRef] = useSearchText(SHORT_PAUSE);

  const conversationsToShow = useMemo(
    () => getConversationsToShow(conversations, keyword ? foundConversations : undefined),
    [conversations, foundConversations, keyword],
  );
  const pages = usePages(
    {
      rows: conversationsToShow,
      ask({ offset, isRefresh, callback }) {
        // Not that of the row, which may have changed since the search.
        const last = keyword ? foundConversations.at(-1) : conversationsToShow.at(-1);
        const lastTs = offset > 0 ? last?.updatedAt : undefined;
        getConversations({ keyword, lastTs, isRefresh, callback });
      },
    },
    [keyword],
  );

  // A muted conversation may have news of which no push message has told.
  useOnReturn(() => getConversations({}));

  const handlers = useHandlers({
    ON_CHANGE_KEYWORD,
    ON_NAVIGATE_TO_NEW_PAIR_MESSAGE: () => push(ROUTE_NAME.NEW_PAIR_MESSAGE),
  });
  return { keyword, pages, handlers, inputSearchRef };
};
