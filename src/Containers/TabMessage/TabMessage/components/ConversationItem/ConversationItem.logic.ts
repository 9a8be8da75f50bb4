import { useRef, useState } from 'react';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { navigate, ROUTE_NAME } from '@/Navigation/service';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

export const useConversationItemLogic = (props: Props) => {
  const data = useDataToRef(props);
  const swipeableRef = useRef<SwipeableMethods>(null);
  const [isOpen, setIsOpen] = useState(false);
  /** The same, known before the next drawing. */
  const isAside = useRef(false);
  const setAside = (isNow: boolean) => {
    isAside.current = isNow;
    setIsOpen(isNow);
  };

  const handlers = useHandlers({
    ON_PRESS() {
      const { conversationCode } = data.current.conversation;
      // A press closes a row that is aside. A browser takes the end of a swipe for a press too.
      if (conversationCode && !isAside.current) navigate(ROUTE_NAME.MESSAGE_DETAIL, { conversationCode });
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
          callback: (error) => error && tellFailure(error),
        }),
      );
    },
    ON_SHOW_DELETE_OPTIONS() {
      swipeableRef.current?.close();
      data.current.onPressDeleteOption(data.current.conversation.conversationCode);
    },
    ON_OPEN: () => setAside(true),
    ON_CLOSE: () => setAside(false),
  });
  return { swipeableRef, isOpen, handlers };
};
