import { useRef, useState } from 'react';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

/** Without animations a row has closed before the press that closes it has ended, in milliseconds. */
const ECHO = 150;

export const useConversationItemLogic = (props: Props) => {
  const data = useDataToRef(props);
  const swipeableRef = useRef<SwipeableMethods>(null);
  const [isOpen, setIsOpen] = useState(false);
  /** The buttons beside a row are a third of its work: they come with the first swipe. */
  const [hasActions, setHasActions] = useState(false);
  /** Until when a press is not meant for the conversation, known before the next drawing. */
  const asideUntil = useRef(0);

  const handlers = useHandlers({
    ON_PRESS() {
      const { conversationCode } = data.current.conversation;
      // A press closes a row that is aside. A browser takes the end of a swipe for a press too.
      if (conversationCode && Date.now() > asideUntil.current)
        push(ROUTE_NAME.MESSAGE_DETAIL, { conversationCode });
    },
    ON_CHANGE_NOTIFY_STATUS() {
      const { conversation, changeNotifyStatus } = data.current;
      const { conversationCode, receiveNotification } = conversation;
      swipeableRef.current?.close();
      // The row begins to close first.
      lifecycle.nextFrame(() =>
        changeNotifyStatus({
          conversationCode,
          receiveNotification: !receiveNotification,
          callback: tellFailure,
        }),
      );
    },
    ON_SHOW_DELETE_OPTIONS() {
      swipeableRef.current?.close();
      data.current.onPressDeleteOption(data.current.conversation.conversationCode);
    },
    ON_START_SWIPE: () => setHasActions(true),
    ON_OPEN() {
      asideUntil.current = Infinity;
      setIsOpen(true);
    },
    ON_CLOSE() {
      asideUntil.current = Date.now() + ECHO;
      setIsOpen(false);
    },
  });
  return { swipeableRef, isOpen, hasActions, handlers };
};
