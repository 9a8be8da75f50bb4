import { useEffect, useRef } from 'react';

import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { messageService } from '@/State/Message/service';
import { removeDeliveredNotisByConvCode } from '@/State/Notification';
import { getCurrentUserInfo } from '@/Utils/currentUser';

import type { Props } from '.';
import { getMessageKey, getMessageToRead } from './messageRules';
import { listenForScreenshots } from './screenshots';
import { useWhileOpen } from './useWhileOpen';

/* In milliseconds. */
const LOOKED_AT = 1000;
const BURST = 300;

type Options = Props & {
  conversationCode: string;
  /** The newest messages are in view. */
  isNearOnTop: boolean;
  onRefresh: () => void;
  /** Somebody has left it, or gone on to another screen. */
  onCovered: () => void;
};

/** What goes on between an open conversation and the message service. */
export const useRoom = (options: Options) => {
  const { conversationCode, messages, isNearOnTop, noteReadingBack } = options;
  const data = useDataToRef(options);
  const reading = useRef<ReturnType<typeof setTimeout>>(undefined);

  const handlers = useHandlers({
    ON_READ_MESSAGE() {
      const user = getCurrentUserInfo();
      const message = user && getMessageToRead(data.current.messages, user.id);
      if (!user || !message?.id) return;
      const { id, name, avatar } = user;
      messageService.readMessage({
        conversationCode,
        user: { id, name, avatar },
        messageId: message.id,
        lastMessageTime: message.createdAt,
      });
    },
    /** Also for somebody who has gone on meanwhile: it was on the screen. */
    readSoon() {
      setTimeout(() => {
        clearTimeout(reading.current);
        reading.current = setTimeout(handlers.ON_READ_MESSAGE, BURST);
      }, LOOKED_AT);
    },
  });

  const isOpen = useWhileOpen(() => {
    messageService.subscribeConversation(conversationCode);
    const stopRefresh = lifecycle.nextFrame(() => data.current.onRefresh());
    const stopScreenshots = listenForScreenshots(conversationCode);
    return () => {
      messageService.unSubscribeConversation(conversationCode);
      stopRefresh();
      stopScreenshots();
      data.current.onCovered();
    };
  });

  // On a new line the older messages are read anew then, and the reader keeps their place.
  useEffect(() => {
    noteReadingBack({ conversationCode, isReadingBack: !isNearOnTop });
    return () => void noteReadingBack({ conversationCode, isReadingBack: false });
  }, [conversationCode, isNearOnTop, noteReadingBack]);

  const newest = messages[0] && getMessageKey(messages[0]);
  useEffect(() => {
    if (isOpen && isNearOnTop && lifecycle.state() === 'active') handlers.readSoon();
  }, [newest, isOpen, isNearOnTop, handlers]);

  useEffect(() => {
    const stopListening = lifecycle.onState((state) => {
      if (state !== 'active') return;
      lifecycle.nextFrame(() => data.current.onRefresh());
      handlers.readSoon();
    });
    setTimeout(() => void removeDeliveredNotisByConvCode(conversationCode), LOOKED_AT);
    return stopListening;
  }, [conversationCode, data, handlers]);
};
