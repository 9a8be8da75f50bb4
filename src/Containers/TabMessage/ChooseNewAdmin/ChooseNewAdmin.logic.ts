import { useState } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { keyboard } from '@/Device/keyboard';
import { noteScreen, ROUTE_NAME } from '@/Navigation/service';
import type { MemberRecord } from '@/State/Message';
import { removeScreens } from '@/Utils/navigationState';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

/** Milliseconds until the screen before is in front and can open a dialog. */
const CLOSING = 500;

export const useChooseNewAdminLogic = ({ navigation, route, changeGroupAdmin }: Props) => {
  const [selectedUser, setSelectedUser] = useState<MemberRecord>();
  const latest = useDataToRef(selectedUser);
  const handlers = useHandlers({
    ON_PRESS_ITEM(member: MemberRecord) {
      keyboard.dismiss();
      setSelectedUser(member);
    },
    ON_CHOOSE_NEW_GROUP_ADMIN() {
      const { id: userId, name: userName } = latest.current ?? {};
      const { conversationCode, finishedChangeGroupAdminCallback } = route.params ?? {};
      if (!conversationCode || !userId || !userName) return;
      const isStillHere = noteScreen();
      changeGroupAdmin({
        conversationCode,
        userId,
        userName,
        callback(error) {
          if (error) return tellFailure(error);
          if (!isStillHere()) return;
          removeScreens(navigation, [ROUTE_NAME.CHOOSE_NEW_MESSAGE_ADMIN]);
          const isCallerInFront = noteScreen();
          setTimeout(() => isCallerInFront() && finishedChangeGroupAdminCallback?.(), CLOSING);
        },
      });
    },
  });
  return { selectedUser, handlers };
};
