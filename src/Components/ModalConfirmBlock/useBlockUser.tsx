/*
 * Carries a user's id from the press on a block button, through the question, to the request. The
 * id waits in a ref while the dialog is open, and the owner has to render `renderBlockUser` for
 * the question to appear.
 */
import { useRef } from 'react';

import { useOpening } from '@/Components/modalKit/useOpening';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { BlockActions } from '@/State/Block';
import { tellFailure } from '@/Utils/tellFailure';

import { ModalConfirmBlock } from '.';

/** Asks whether somebody is to be blocked, and does it. `onBlock` comes as the request goes out. */
export const useBlockUser = (onBlock?: () => void) => {
  const dispatch = useAppDispatch();
  const question = useOpening();
  const asked = useRef<number>(undefined);
  const latest = useDataToRef(onBlock);
  const handlers = useHandlers({
    ON_BLOCK_PRESS(userId?: number) {
      // Without an id, or with 0, no question is asked.
      if (!userId) return;
      asked.current = userId;
      question.open();
    },
    ON_BLOCK() {
      question.close();
      const targetUserId = asked.current;
      // Taken out before the request is sent, so a second press while the dialog is closing finds
      // no id and sends nothing.
      asked.current = undefined;
      if (!targetUserId) return;
      dispatch(BlockActions.blockUserRequest({ targetUserId, callback: tellFailure }));
      latest.current?.();
    },
  });
  const renderBlockUser = () =>
    question.isNeeded && (
      <ModalConfirmBlock
        isVisible={question.isVisible}
        onCloseModal={question.close}
        onBlock={handlers.ON_BLOCK}
      />
    );
  return { renderBlockUser, ON_BLOCK_PRESS: handlers.ON_BLOCK_PRESS };
};
