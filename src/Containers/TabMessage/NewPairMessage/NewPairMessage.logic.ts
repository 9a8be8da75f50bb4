import { useRef, useState } from 'react';

import { openNewConversation } from '../components/openNewConversation';
import { keyboard } from '@/Device/keyboard';
import { useHandlers } from '@/HOOK/useHandlers';
import { noteScreen, push, ROUTE_NAME } from '@/Navigation/service';
import { getCurrentUserId } from '@/Utils/currentUser';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

export const useNewPairMessageLogic = ({ navigation, createConversation }: Props) => {
  /** Whose conversation is being opened: the one who was pressed last. */
  const [selectedUserId, setSelectedUserId] = useState<number>();
  const latest = useRef<number>(undefined);
  const select = (userId?: number) => {
    latest.current = userId;
    setSelectedUserId(userId);
  };
  const handlers = useHandlers({
    ON_NAVIGATE_TO_CREATE_GROUP: () => push(ROUTE_NAME.NEW_GROUP_MESSAGE),
    ON_PRESS_ITEM(userId: number) {
      if (userId === getCurrentUserId() || userId === latest.current) return;
      const isStillHere = noteScreen();
      select(userId);
      keyboard.dismiss();
      createConversation({
        targetUserIds: [userId],
        callback(error, conversationCode) {
          if (latest.current !== userId) return;
          select();
          if (!isStillHere()) return;
          if (error) tellFailure(error);
          else if (conversationCode) openNewConversation(navigation, conversationCode);
        },
      });
    },
  });
  return { selectedUserId, handlers };
};
