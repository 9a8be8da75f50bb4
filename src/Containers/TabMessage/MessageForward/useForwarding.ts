import { useState } from 'react';

import { useAppDispatch } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { MessageActions } from '@/State/Message';
import { messageService } from '@/State/Message/service';
import { tellFailure } from '@/Utils/tellFailure';

import { getForwardedMessage, type Shared } from './getForwardedMessage';

export type SendStatus = 'sending' | 'sent';

/**
 * Sends the same thing to one after another. Who has got it is known as long as the screen is open, whatever its
 * lists show meanwhile.
 */
export const useForwarding = (shared: Shared) => {
  const dispatch = useAppDispatch();
  const [statuses, setStatuses] = useState<Record<string, SendStatus | undefined>>({});
  const latest = useDataToRef({ shared, statuses });

  const handlers = useHandlers({
    mark: (key: string, status?: SendStatus) => setStatuses((last) => ({ ...last, [key]: status })),
    /** Whether there was something to send. */
    send(conversationCode = '') {
      const message = getForwardedMessage(conversationCode, latest.current.shared);
      if (message) messageService.addMessage(message);
      return !!message;
    },
    ON_SEND_TO_GROUP(conversationCode: string) {
      if (latest.current.statuses[conversationCode]) return;
      if (handlers.send(conversationCode)) handlers.mark(conversationCode, 'sent');
    },
    ON_SEND_TO_USER(userId: number) {
      const key = `user ${userId}`;
      if (latest.current.statuses[key]) return;
      handlers.mark(key, 'sending');
      dispatch(
        MessageActions.createConversationRequest({
          targetUserIds: [userId],
          callback(error, conversationCode) {
            const isSent = !error && handlers.send(conversationCode);
            handlers.mark(key, isSent ? 'sent' : undefined);
            if (error) tellFailure(error);
          },
        }),
      );
    },
  });
  return {
    ON_SEND_TO_GROUP: handlers.ON_SEND_TO_GROUP,
    ON_SEND_TO_USER: handlers.ON_SEND_TO_USER,
    statusOfGroup: (conversationCode: string) => statuses[conversationCode],
    statusOfUser: (userId: number) => statuses[`user ${userId}`],
  };
};
export type Forwarding = ReturnType<typeof useForwarding>;
