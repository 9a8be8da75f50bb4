/*
 * Leads from a press on "delete" to the request, in one or two steps. For a pair, an action sheet
 * first asks for which side to delete, then a question confirms it; other conversations go
 * straight to the question. The code and the side gather in one pending state, which both the
 * texts of the question and the request read. The caller must render renderDeleteConversation,
 * which holds the sheet and the question.
 */
import { useState } from 'react';

import { ACTION_TYPE, useModalActionSheet } from '@/Components/ModalActionSheet';
import { useOpening } from '@/Components/modalKit/useOpening';
import { QuestionModal } from '@/Components/QuestionModal';
import { CONVERSATION_TYPE } from '@/Config/messages';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { getConversationInfo, MessageActions } from '@/State/Message';
import { Colors } from '@/Themes';
import { tellFailure } from '@/Utils/tellFailure';

/**
 * Read-only through `as const`, hence the copy that is spread into the options of the sheet.
 */
const SIDES = [
  { type: ACTION_TYPE.DELETE_ONE_SIDE, label: 'parlo.delete.conversation.one.side.button.title' },
  { type: ACTION_TYPE.DELETE_TWO_SIDE, label: 'parlo.delete.conversation.two.side.button.title' },
  { type: ACTION_TYPE.CLOSE, label: 'common.close' },
] as const;

/** Asks how and whether a conversation is to be deleted, and does it. `onDelete` comes as its request goes out. */
export const useDeleteConversation = (onDelete?: () => void) => {
  const dispatch = useAppDispatch();
  const question = useOpening();
  const [pending, setPending] = useState({ conversationCode: '', isDeleteBothSide: false });
  // The handlers read through this ref, so that they see the pending choice and the onDelete of
  // the latest render instead of those from when they were made.
  const latest = useDataToRef({ pending, onDelete });
  const { renderModalActionSheet, modalActionSheetHandlers } = useModalActionSheet({
    options: [...SIDES],
    onPress: (type) => {
      // Built on the last state, because the conversation code was set by the earlier press and
      // has to survive. Any type but DELETE_TWO_SIDE counts as one side.
      setPending((last) => ({ ...last, isDeleteBothSide: type === ACTION_TYPE.DELETE_TWO_SIDE }));
      question.open();
    },
  });
  const handlers = useHandlers({
    ON_DELETE_CONVERSATION_PRESS(conversationCode: string) {
      // Also puts the side back to one. Otherwise a "both sides" picked for an earlier pair would
      // carry over to a group, which gets no sheet to choose on.
      setPending({ conversationCode, isDeleteBothSide: false });
      // A conversation that is not found counts as no pair, so it too goes straight to the
      // question.
      const isPair = getConversationInfo(conversationCode)?.conversationType === CONVERSATION_TYPE.PAIR;
      if (isPair) modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET();
      else question.open();
    },
    ON_DELETE_CONVERSATION() {
      dispatch(
        MessageActions.deleteConversationRequest({
          ...latest.current.pending,
          callback: tellFailure,
        }),
      );
      // Does not wait for the outcome: when tellFailure hears of a failed request, onDelete has
      // already run.
      latest.current.onDelete?.();
    },
  });
  // Part of the translation keys: deleting for both gives
  // 'parlo.delete.conversation.two.side.question'.
  const side = pending.isDeleteBothSide ? 'two' : 'one';
  const renderDeleteConversation = () => (
    <>
      {renderModalActionSheet()}
      {question.isNeeded && (
        <QuestionModal
          visible={question.isVisible}
          questionText={t(`parlo.delete.conversation.${side}.side.question`)}
          description={t(`parlo.delete.conversation.${side}.side.question.description`)}
          approveBtnText={t('common.delete')}
          colorApproveBtn={Colors.sunsetOrange}
          onCloseModal={question.close}
          onApprove={handlers.ON_DELETE_CONVERSATION}
          onReject={question.close}
        />
      )}
    </>
  );
  return { renderDeleteConversation, ON_DELETE_CONVERSATION_PRESS: handlers.ON_DELETE_CONVERSATION_PRESS };
};
