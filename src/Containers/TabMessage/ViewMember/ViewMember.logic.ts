import { useState } from 'react';

import { useBlockUser } from '@/Components/ModalConfirmBlock/useBlockUser';
import { useOpening } from '@/Components/modalKit/useOpening';
import { keyboard } from '@/Device/keyboard';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { noteOpening, push, ROUTE_NAME } from '@/Navigation/service';
import type { MemberRecord } from '@/State/Message';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import { closeConversation } from '../components/closeConversation';
import { openNewConversation } from '../components/openNewConversation';
import { useLeaveGroup } from '../components/useLeaveGroup';
import { getMemberMenu } from './getMemberMenu';

export const useViewMemberLogic = (props: Props) => {
  const { navigation, route, currentUserId, isGroupAdmin } = props;
  const conversationCode = route.params?.conversationCode ?? '';
  /** Stays marked when the menu has closed. */
  const [selectedUser, setSelectedUser] = useState<MemberRecord>();
  const data = useDataToRef({ ...props, selectedUser });
  const menu = useOpening();
  const removal = useOpening();
  const { renderBlockUser, ON_BLOCK_PRESS } = useBlockUser();
  const { renderLeaveGroup, ON_LEAVE_PRESS } = useLeaveGroup(conversationCode, () =>
    closeConversation(navigation, conversationCode),
  );

  const getTarget = () => {
    const { id: userId, name: userName = '' } = data.current.selectedUser ?? {};
    return userId && conversationCode ? { conversationCode, userId, userName } : undefined;
  };
  const handlers = useHandlers({
    ON_PRESS_ITEM(member: MemberRecord) {
      keyboard.dismiss();
      setSelectedUser(member);
      menu.open();
    },
    ON_NAVIGATE_TO_PROFILE() {
      const { userId } = getTarget() ?? {};
      if (userId) push(ROUTE_NAME.OTHER_PROFILE, { userId, isGoBack: true });
    },
    ON_GIVE_ADMIN_RIGHT() {
      const target = getTarget();
      if (target) data.current.changeGroupAdmin({ ...target, callback: tellFailure });
    },
    ON_NAVIGATE_TO_MESSAGE() {
      const target = getTarget();
      if (!target) return;
      const isStillWanted = noteOpening();
      data.current.createConversation({
        targetUserIds: [target.userId],
        callback(error, code) {
          if (error) tellFailure(error);
          else if (code && isStillWanted()) openNewConversation(data.current.navigation, code);
        },
      });
    },
    ON_BLOCK_USER: () => ON_BLOCK_PRESS(getTarget()?.userId),
    ON_SHOW_MODAL_CONFIRM_REMOVE_MEMBER: removal.open,
    ON_REMOVE_FROM_GROUP() {
      const target = getTarget();
      if (target) data.current.removeMemberFromGroup({ ...target, callback: tellFailure });
    },
    ON_LEAVE_PRESS,
  });

  const isOneself = selectedUser?.id === currentUserId;
  return {
    conversationCode,
    selectedUser,
    menu,
    menuEntries: getMemberMenu({ handlers, isOneself, isGroupAdmin }),
    removal,
    handlers,
    renderBlockUser,
    renderLeaveGroup,
  };
};
