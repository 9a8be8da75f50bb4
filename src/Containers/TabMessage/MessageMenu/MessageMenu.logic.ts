/*
 * Gathers what the conversation menu needs: its rows, the handlers for its head, and the dialogs
 * it can open. Each dialog's hook gives a render function and a handler; the handlers go into
 * getListMenu, which decides the rows, and the render functions go back to the panel.
 */
import { useBlockUser } from '@/Components/ModalConfirmBlock/useBlockUser';
import { useModalReport } from '@/Components/ModalReport/useModalReport';
import { REPORT_TYPE } from '@/Config/reports';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import { closeConversation } from '../components/closeConversation';
import { useDeleteConversation } from '../components/useDeleteConversation';
import { useLeaveGroup } from '../components/useLeaveGroup';
import { getListMenu } from './getListMenu';
import { useMenuRoutes } from './useMenuRoutes';
import { useRename } from './useRename';

export const useMessageMenuLogic = (props: Props) => {
  const { navigation, route, conversation, targetUser, blockStatus } = props;
  const conversationCode = route.params?.conversationCode ?? '';
  // Handlers take the conversation and the user from here when pressed, rather than from the
  // render that made them.
  const data = useDataToRef(props);
  const routes = useMenuRoutes(props);

  // Deleting and leaving share this, since after both the conversation should no longer be on
  // screen.
  const close = () => closeConversation(navigation, conversationCode);
  const deletion = useDeleteConversation(close);
  const leaving = useLeaveGroup(conversationCode, close);
  const { renderRename, ON_RENAME_PRESS } = useRename(props);
  const { renderBlockUser, ON_BLOCK_PRESS } = useBlockUser();
  // The hook runs at every render, also while there is no other user, so the id falls back to 0.
  const { renderModalReport, modalReportHandler } = useModalReport({
    reportType: REPORT_TYPE.REPORT_USER,
    targetId: targetUser?.id ?? 0,
  });

  const handlers = useHandlers({
    // Sends the opposite of the value now held: if notifications are received, false is requested.
    // Without a conversation there is nothing to change.
    ON_CHANGE_NOTIFY_STATUS() {
      const { conversation: shown, changeNotifyStatus } = data.current;
      if (!shown) return;
      changeNotifyStatus({
        conversationCode: shown.conversationCode,
        receiveNotification: !shown.receiveNotification,
        callback: tellFailure,
      });
    },
    ON_DELETE_PRESS: () => deletion.ON_DELETE_CONVERSATION_PRESS(conversationCode),
    // The inner name is the function from useBlockUser and not this entry, so it does not call
    // itself.
    ON_BLOCK_PRESS: () => ON_BLOCK_PRESS(data.current.targetUser?.id),
  });

  const optionsConfig = getListMenu({
    handlers: {
      ...routes,
      ...handlers,
      ON_RENAME_PRESS,
      ON_LEAVE_PRESS: leaving.ON_LEAVE_PRESS,
      ON_REPORT_PRESS: modalReportHandler.ON_OPEN_MODAL,
    },
    conversationType: conversation?.conversationType,
    targetIsReady: !!conversation?.targetIsReady,
    blockStatus,
  });
  // The dialogs must keep their number and order, because the panel uses their index as key.
  return {
    optionsConfig,
    handlers: { ...routes, ...handlers },
    modals: [
      deletion.renderDeleteConversation,
      leaving.renderLeaveGroup,
      renderRename,
      renderBlockUser,
      renderModalReport,
    ],
  };
};
