/*
 * Puts a question between the press on "block" and the request. The press stores the id and opens
 * the modal, and its confirmation takes the id out and dispatches. The caller has to render
 * renderBlockUser, or the question has nowhere to appear.
 */
import { useRef } from 'react';

import { ModalConfirmBlock } from '@/Components/ModalConfirmBlock';
import { useOpening } from '@/Components/modalKit/useOpening';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useHandlers } from '@/HOOK/useHandlers';
import { BlockActions } from '@/State/Block';
import { tellFailure } from '@/Utils/tellFailure';

/** Asks whether somebody is to be blocked, and does it. */
export const useBlockUser = () => {
  const dispatch = useAppDispatch();
  const question = useOpening();
  // A ref, since nothing drawn depends on the id.
  const asked = useRef<number>(undefined);
  const handlers = useHandlers({
    ON_BLOCK_PRESS(userId?: number) {
      if (!userId) return;
      asked.current = userId;
      question.open();
    },
    ON_BLOCK() {
      question.close();
      const targetUserId = asked.current;
      // Emptied before the dispatch, so a second confirmation while the modal closes finds no id
      // and sends nothing.
      asked.current = undefined;
      if (!targetUserId) return;
      dispatch(BlockActions.blockUserRequest({ targetUserId, callback: tellFailure }));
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
