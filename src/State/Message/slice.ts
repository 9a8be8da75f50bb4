import { createReducer } from '@reduxjs/toolkit';

import { MESSAGE_PERSIST_KEY } from '@/Config/storageKeys';

import { addLoadingFlags } from '../loadingFlags';
import { CACHE_GATHERING, persistSlice } from '../persistence';
import { MessageActions as A } from './actions';
import { addConversationCases, addNotifyStatus } from './conversationCases';
import { addMediaCases } from './mediaCases';
import { addMemberCases } from './memberCases';
import { addMessageCases } from './messageCases';
import { addReactions } from './reactionCases';
import { initialState } from './state';
import { chooseStored } from './storedMessages';

const MAX_STORED_CONVERSATIONS = 100;

const reducer = createReducer(initialState, (builder) => {
  addConversationCases(builder);
  addMessageCases(builder);
  addMemberCases(builder);
  addMediaCases(builder);
  addNotifyStatus(builder);
  addReactions(builder);
  addLoadingFlags(builder, {
    loadingConversations: A.getConversationsRequest,
    changingGroupAdmin: A.changeGroupAdminRequest,
  });
});

export const MessageReducer = persistSlice(
  MESSAGE_PERSIST_KEY,
  ['conversations', 'jsonMessages', 'unreadTotal', 'backupInputObj'],
  reducer,
  {
    conversations: (conversations) => conversations.slice(0, MAX_STORED_CONVERSATIONS),
    jsonMessages: chooseStored,
  },
  CACHE_GATHERING,
);
