/*
 * Requests a conversation with one user and opens it once the callback brings its code.
 * `isOpeningChat` lasts from the request to the callback, whether that succeeds or fails.
 */
import { useState } from 'react';

import { noteScreen, push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import { MessageActions } from '@/State/Message';
import { tellFailure } from '@/Utils/tellFailure';

import { useAppDispatch } from './useAppStore';

/** Leads to the chat with one other user, which is made when there is none yet. */
export const useOpenChat = (userId: number) => {
  const dispatch = useAppDispatch();
  const [isOpeningChat, setIsOpeningChat] = useState(false);
  const open = RequireLoginService.lead(() => {
    // Taken before the request, so a late answer does not push the chat over another screen.
    const isStillHere = noteScreen();
    setIsOpeningChat(true);
    dispatch(
      MessageActions.createConversationRequest({
        targetUserIds: [userId],
        callback(error, conversationCode) {
          setIsOpeningChat(false);
          // A failure is told even when the user has moved on.
          if (error) tellFailure(error);
          else if (conversationCode && isStillHere()) push(ROUTE_NAME.MESSAGE_DETAIL, { conversationCode });
        },
      }),
    );
  });
  return { isOpeningChat, openChat: () => void open() };
};
