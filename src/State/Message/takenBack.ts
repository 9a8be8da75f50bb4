import type { MessageRecord } from './records';
import { findCopy, isTakenBack, saveMessage } from './messageList';
import { findRecords, getMessages, type MessageState } from './state';

/** What a conversation's collection of media and links holds of a message. */
const forgetMedia = (state: MessageState, { id, conversationCode: code, createdAt }: MessageRecord) => {
  for (const lists of [state.images, state.videos])
    if (lists[code]) lists[code] = lists[code].filter((media) => media.createdAt !== createdAt);
  if (state.links[code]) state.links[code] = state.links[code].filter((link) => link.id !== id);
};

/** Of those that were taken back nothing stays anywhere: in a conversation, in their list, among the media, in a draft. */
export const forgetTakenBack = (state: MessageState, messages: readonly MessageRecord[]) => {
  for (const message of messages.filter(isTakenBack)) {
    const { id, conversationCode: code } = message;
    state.takenBack[id] = true;
    const held = getMessages(state, code);
    const copy = findCopy(held, message);
    if (copy && !isTakenBack(copy)) state.jsonMessages[code] = saveMessage(held, message);
    for (const record of findRecords(state, code))
      if (record.lastMessage.id === id) record.lastMessage = message;
    forgetMedia(state, message);
    const draft = state.backupInputObj[code];
    if (draft?.replyMessage?.id === id) delete draft.replyMessage;
  }
};
