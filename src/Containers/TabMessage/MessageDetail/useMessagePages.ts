import { useEffect, useRef } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { usePagesLine } from '@/HOOK/usePagesLine';
import type { MessageRecord } from '@/State/Message';
import { checkIsGone } from '@/Utils/tellFailure';

import type { Props } from '.';
import { getLastSuccessMessageId } from './messageRules';

type Options = Props & { conversationCode: string; pendingMessagesToShow: MessageRecord[] };

/** Asks for the newest messages, and for older ones when the reader comes to the end. */
export const useMessagePages = (options: Options) => {
  const { conversationCode, loading, refreshing } = options;
  const [{ isAnswered, failed, isGone, askedAfter }, setState] = useMergingState({
    /** Whether the newest messages have been asked for, and something has come back. */
    isAnswered: false,
    failed: undefined as 'newest' | 'older' | undefined,
    /** The conversation does not exist, or no longer for this user. */
    isGone: false,
    /** The oldest message when older ones were asked for. */
    askedAfter: undefined as string | undefined,
  });
  const oldest = getLastSuccessMessageId(options.messages);
  /** The conversation's first message is there. */
  const isAtStart = !loading && failed !== 'older' && !!askedAfter && askedAfter === oldest;
  const data = useDataToRef({ ...options, isAnswered, failed, isAtStart, oldest });
  const shownWhenAsked = useRef(0);

  const handlers = useHandlers({
    refresh() {
      const callback = (error?: unknown) => {
        const isNowGone = checkIsGone(error);
        setState({
          isAnswered: true,
          isGone: isNowGone,
          failed: error && !isNowGone ? 'newest' : undefined,
        });
        // The list may still show it.
        if (isNowGone) data.current.getConversations({});
      };
      data.current.getMessages({ conversationCode, callback });
      // Also while the list is being loaded: that may be a search, or a later page without this one.
      if (!data.current.conversation) data.current.getConversations({});
    },
    loadOlder() {
      const { oldest: lastId, pendingMessagesToShow, getMessages } = data.current;
      if (!lastId) return handlers.ON_REFRESH_MESSAGES();
      shownWhenAsked.current = pendingMessagesToShow.length;
      setState({ askedAfter: lastId });
      const callback = (error?: unknown) => setState({ failed: error ? 'older' : undefined });
      getMessages({ conversationCode, lastId, callback });
    },
    ON_REFRESH_MESSAGES() {
      if (!data.current.refreshing) handlers.refresh();
    },
    ON_LOAD_MORE_MESSAGES() {
      const { loading: isLoading, failed: hasFailed, isAtStart: isOver, messages } = data.current;
      // An empty list reports its end again and again.
      if (!isLoading && hasFailed !== 'older' && !isOver && messages.length > 0) handlers.loadOlder();
    },
    ON_RETRY_PAGE() {
      const isOlder = data.current.failed === 'older';
      setState({ failed: undefined });
      if (isOlder) handlers.loadOlder();
      else handlers.refresh();
    },
  });

  const isMissing = !options.conversation;
  useEffect(() => {
    // It has gone while it was open: the service says whether for good.
    if (isMissing && data.current.isAnswered) handlers.refresh();
  }, [isMissing, data, handlers]);

  // A list tells of its end once, but a page may bring nothing that is drawn.
  useEffect(() => {
    const isUnchanged = data.current.pendingMessagesToShow.length === shownWhenAsked.current;
    if (!loading && !refreshing && isUnchanged) handlers.ON_LOAD_MORE_MESSAGES();
  }, [loading, refreshing, data, handlers]);

  const isOffline = usePagesLine(!!failed, handlers.ON_RETRY_PAGE);
  return { isAnswered, failed, isGone, isOffline, pageHandlers: handlers };
};
