/*
 * Keeps a map from each receiver to what was sent there, and gives every button its entry with the
 * functions to send and to clear it. A group is sent to at once; for a user the entry is 'opening'
 * until the request for a conversation answers, and then the same send follows.
 */
import { useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { MessageActions, MessageSelectors } from '@/State/Message';
import { messageService } from '@/State/Message/service';
import { showErrorMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import { getForwardedMessage, type Shared } from './getForwardedMessage';

/** What has gone to somebody; nothing yet while the conversation with them is being opened. */
export type Forwarded = { conversationCode: string; hash: string } | 'opening';

/**
 * Sends the same thing to one after another. What has gone to whom is known as long as the screen is open, whatever
 * its lists show meanwhile.
 */
export const useForwarding = (shared: Shared) => {
  const dispatch = useAppDispatch();
  const [forwarded, setForwarded] = useState<Record<string, Forwarded | undefined>>({});
  const isTakenBack = useAppSelector(MessageSelectors.selectIsTakenBack(shared.message?.id ?? ''));
  // Handlers read from here because the answer to a conversation request may come after later
  // renders, when the values of the press are out of date.
  const latest = useDataToRef({ shared, forwarded, isTakenBack });

  const handlers = useHandlers({
    // Merging into the last state keeps entries that are noted close together. Without a value the
    // entry becomes undefined, and the button can send again.
    note: (key: string, what?: Forwarded) => setForwarded((last) => ({ ...last, [key]: what })),
    send(key: string, conversationCode = '') {
      // Checked at the moment of sending, since the message may be taken back while a conversation
      // is being opened. The entry is cleared too, or the button would go on loading.
      if (latest.current.isTakenBack) {
        handlers.note(key);
        return showErrorMessage({ message: t('messenger.unsent.message') });
      }
      const message = getForwardedMessage(conversationCode, latest.current.shared);
      // With nothing to send, the undefined result also clears 'opening' below.
      if (message) messageService.addMessage(message);
      return handlers.note(key, message);
    },
    ON_SEND_TO_GROUP(conversationCode: string) {
      // An existing entry stops a second send. A failed message is sent again by the button
      // itself, not through here.
      if (!latest.current.forwarded[conversationCode]) handlers.send(conversationCode, conversationCode);
    },
    ON_SEND_TO_USER(userId: number) {
      const key = `user ${userId}`;
      if (latest.current.forwarded[key]) return;
      // Noted before the request, so that a second press finds the entry and stops.
      handlers.note(key, 'opening');
      dispatch(
        MessageActions.createConversationRequest({
          targetUserIds: [userId],
          callback(error, conversationCode) {
            // The key stays the user's, for example 'user 7', though the conversation code is now
            // known: the button looks its entry up by that key.
            if (!error) return handlers.send(key, conversationCode);
            handlers.note(key);
            tellFailure(error);
          },
        }),
      );
    },
  });
  const toReceiver = (key: string, onSend: () => void) => ({
    forwarded: forwarded[key],
    onSend,
    onLost: () => handlers.note(key),
  });
  return {
    toGroup: (conversationCode: string) =>
      toReceiver(conversationCode, () => handlers.ON_SEND_TO_GROUP(conversationCode)),
    toUser: (userId: number) => toReceiver(`user ${userId}`, () => handlers.ON_SEND_TO_USER(userId)),
  };
};
/** What the buttons beside the receivers get. */
export type Forwarding = ReturnType<typeof useForwarding>;
