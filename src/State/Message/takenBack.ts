import type { ConversationRecord, MessageRecord } from './records';
import { findCopy, isTakenBack, saveMessage } from './messageList';
import { findRecords, getMessages, type MessageState } from './state';

/** What a conversation's collection of media and links holds of a message. */
const forgetMedia = (state: MessageState, { id, conversationCode: code, createdAt }: MessageRecord) => {
  for (const lists of [state.images, state.videos])
    if (lists[code]) lists[code] = lists[code].filter((media) => media.createdAt !== createdAt);
  if (state.links[code]) state.links[code] = state.links[code].filter((link) => link.id !== id);
};

/** Of those that were taken back nothing stays in the list of conversations, among the media or in a draft. */
export const forgetTakenBack = (state: MessageState, messages: readonly MessageRecord[]) => {
  for (const message of messages.filter(isTakenBack)) {
    const { id, conversationCode: code } = message;
    state.takenBack[id] = true;
    for (const record of findRecords(state, code))
      if (record.lastMessage.id === id) record.lastMessage = message;
    forgetMedia(state, message);
    const draft = state.backupInputObj[code];
    if (draft?.replyMessage?.id === id) delete draft.replyMessage;
  }
};

/** The list of conversations may be the first to tell that their last messages were taken back. */
export const forgetTakenBackInList = (state: MessageState, conversations: ConversationRecord[]) => {
  const messages = conversations.map(({ lastMessage }) => lastMessage).filter(isTakenBack);
  forgetTakenBack(state, messages);
  for (const message of messages) {
    const held = getMessages(state, message.conversationCode);
    const copy = findCopy(held, message);
    if (copy && !isTakenBack(copy)) state.jsonMessages[message.conversationCode] = saveMessage(held, message);
  }
};
