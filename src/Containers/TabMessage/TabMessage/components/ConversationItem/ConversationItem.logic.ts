import { useRef } from 'react';
import type { AccessibilityActionEvent } from 'react-native';

import type { SwipeableRow } from '@/Components/KivSwipeable';
import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

export const useConversationItemLogic = (props: Props) => {
  const data = useDataToRef(props);
  const swipeableRef = useRef<SwipeableRow>(null);

  const handlers = useHandlers({
    ON_PRESS() {
      const { conversationCode } = data.current.conversation;
      if (conversationCode) push(ROUTE_NAME.MESSAGE_DETAIL, { conversationCode });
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
    ON_ACCESSIBILITY_ACTION({ nativeEvent }: AccessibilityActionEvent) {
      if (nativeEvent.actionName === 'delete') handlers.ON_SHOW_DELETE_OPTIONS();
      else handlers.ON_CHANGE_NOTIFY_STATUS();
    },
  });
  return { swipeableRef, handlers };
};
