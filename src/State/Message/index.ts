export { MessageActions } from './actions';
export {
  formatConversation,
  formatConversations,
  formatMember,
  formatMembers,
  formatMessageReader,
  formatMessageReaders,
} from './conversationFormatters';
export { formatBackupText, formatMessage, formatMessages, formatReadersForMessages } from './formatters';
export { loadMessageService } from './loadService';
export { getConversationInfo, getTotalMessageUnreadFromAsyncStore } from './readers';
export { getMessageText, getReplyMessageText } from './quotes';
export type * from './records';
export { MessageSelectors } from './selectors';
export { MessageReducer } from './slice';
export { getConversationName, getLastMessageConversation, getMessageNotification } from './titles';
