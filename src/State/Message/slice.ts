import { createReducer } from '@reduxjs/toolkit';

import { MESSAGE_PERSIST_KEY } from '@/Config/storageKeys';

import { persistSlice } from '../persistence';
import { ProfileActions } from '../Profile/actions';
import { MessageActions as A } from './actions';

const initialState = { unreadTotal: 0 };

/** The count of unread chats; the chat itself is still to be built. */
const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(A.getUnreadMessageTotalSuccess, (state, { payload }) => {
      state.unreadTotal = payload.total;
    })
    .addCase(ProfileActions.logout, () => initialState),
);
export const MessageReducer = persistSlice(MESSAGE_PERSIST_KEY, ['unreadTotal'], reducer);
export const MessageSelectors = {
  selectUnreadTotal: ({ message }: { message?: typeof initialState }) => message?.unreadTotal ?? 0,
};
