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
export { getConversationInfo, getTotalMessageUnreadFromAsyncStore } from './readers';
export type * from './records';
export { MessageReducer, MessageSelectors } from './slice';
export { getConversationName, getLastMessageConversation, getMessageNotification } from './titles';
