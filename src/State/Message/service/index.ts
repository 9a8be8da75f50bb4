import { GlobalDispatch } from '@/Utils/storeHandle';

import { MessageActions } from '../actions';
import { forgetUnderway } from '../underway';
import { atEachConnection, closeSocket, getSocket } from './connection';
import { onReceivedMessageFromPush } from './incoming';
import { leaveLine, watchLine } from './line';
import {
  addScreenshotMessage,
  leaveRooms,
  readMessage,
  refreshRooms,
  rejoinRooms,
  startTyping,
  stopTyping,
  subscribeConversation,
  unSubscribeConversation,
} from './room';
import { checkLater } from './overdue';
import { addMessage, resendFailureMessages, sendAgain, stopSending } from './sending';
import { forgetTypers } from './typers';

atEachConnection((isLate) => {
  GlobalDispatch(MessageActions.beginLine());
  // Push messages of the time without a line may never come.
  if (isLate) GlobalDispatch(MessageActions.getConversationsRequest({}));
  rejoinRooms();
  resendFailureMessages();
});

/**
 * The chat's live link to the message service. The screens of the chat import it from here; what is there from
 * the start uses `loadMessageService`.
 */
export const messageService = {
  /** Connects whoever is signed in, and stays connected. */
  initSocket() {
    watchLine(() => {
      getSocket();
      refreshRooms();
      resendFailureMessages();
    });
    getSocket();
    // The app may have ended while something was on its way.
    checkLater();
  },
  /** Ends all that goes on for the user who leaves. */
  clearSocket() {
    leaveLine();
    closeSocket();
    stopSending();
    leaveRooms();
    forgetTypers();
    forgetUnderway();
  },

  subscribeConversation,
  unSubscribeConversation,
  startTyping,
  stopTyping,
  readMessage,
  addScreenshotMessage,
  addMessage,
  sendAgain,
  onReceivedMessageFromPush,
};
