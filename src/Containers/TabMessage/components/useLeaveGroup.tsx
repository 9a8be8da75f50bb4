/*
 * Guides the signed-in user out of a group along one of two ways. A plain member, or an admin with
 * nobody to follow, gets the confirmation at once. An admin with others in the group is first
 * asked to hand over, goes to the screen for choosing a new admin, and meets the same confirmation
 * through the callback given to that screen. Both ways end in ON_LEAVE_CONVERSATION, which removes
 * the user as a member. The caller must render renderLeaveGroup for the dialogs to appear.
 */
import { MODAL_DELETE_TYPE } from '@/Components/ModalDelete/constants';
import { useModalConfirm } from '@/Components/ModalDelete';
import { useOpening } from '@/Components/modalKit/useOpening';
import { QuestionModal } from '@/Components/QuestionModal';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { MessageActions, MessageSelectors } from '@/State/Message';
import { getCurrentUserInfo } from '@/Utils/currentUser';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { tellFailure } from '@/Utils/tellFailure';

const useStyles = getStylesHook({
  buttons: { flexDirection: 'column', alignItems: 'center' },
  button: { width: 240, marginBottom: 14 },
});

/**
 * The signed-in user leaves a group. Whoever leads it hands it over first, unless nobody else is left. `onLeave`
 * comes as the request goes out.
 */
export const useLeaveGroup = (conversationCode: string, onLeave: () => void) => {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const isGroupAdmin = useAppSelector(MessageSelectors.selectIsGroupAdmin(conversationCode));
  const { members = [] } = useAppSelector(MessageSelectors.selectConversation(conversationCode)) ?? {};
  // The count takes in the user: 1 member means nobody to hand over to, 2 mean that there is
  // somebody. A conversation missing from the store has an empty list and so no successor.
  const latest = useDataToRef({ conversationCode, onLeave, hasSuccessor: members.length > 1, isGroupAdmin });
  const handOver = useOpening();
  const { renderModalConfirm, modalConfirmHandlers } = useModalConfirm({
    type: MODAL_DELETE_TYPE.PARLO_LEAVE_GROUP,
    // The arrow is needed: handlers is declared further down, and reading it here directly would
    // throw before it is initialised. By the time of the press it exists.
    onDelete: () => handlers.ON_LEAVE_CONVERSATION(),
  });
  const handlers = useHandlers({
    ON_LEAVE_PRESS() {
      // Read at the press through the ref, so a role or member list that has changed since the
      // first render counts.
      if (latest.current.isGroupAdmin && latest.current.hasSuccessor) handOver.open();
      else modalConfirmHandlers.ON_OPEN_MODAL_CONFIRM();
    },
    // Only opens the screen. Nobody leaves here; the confirmation comes when that screen calls the
    // callback.
    ON_NAVIGATE_TO_CHOOSE_NEW_GROUP_ADMIN: () =>
      push(ROUTE_NAME.CHOOSE_NEW_MESSAGE_ADMIN, {
        conversationCode: latest.current.conversationCode,
        finishedChangeGroupAdminCallback: modalConfirmHandlers.ON_OPEN_MODAL_CONFIRM,
      }),
    ON_LEAVE_CONVERSATION() {
      const user = getCurrentUserInfo();
      // With nobody signed in there is no request, and onLeave does not run either.
      if (!user?.id) return;
      dispatch(
        MessageActions.removeMemberFromGroupRequest({
          conversationCode: latest.current.conversationCode,
          userId: Number(user.id),
          userName: user.name ?? '',
          callback: tellFailure,
        }),
      );
      // Follows the dispatch at once, whatever the request will bring; a failure is told later by
      // tellFailure.
      latest.current.onLeave();
    },
  });
  const renderLeaveGroup = () => (
    <>
      {renderModalConfirm()}
      {handOver.isNeeded && (
        <QuestionModal
          visible={handOver.isVisible}
          questionText={t('message.need.choose.new.group.admin.description')}
          approveBtnText={t('message.group.create.admin')}
          buttonGroupContainerStyle={styles.buttons}
          btnStyle={styles.button}
          onCloseModal={handOver.close}
          onReject={handOver.close}
          onApprove={handlers.ON_NAVIGATE_TO_CHOOSE_NEW_GROUP_ADMIN}
        />
      )}
    </>
  );
  return { renderLeaveGroup, ON_LEAVE_PRESS: handlers.ON_LEAVE_PRESS };
};
