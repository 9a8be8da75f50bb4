/*
 * Emits push events to the devices of conversation members when a message is written or deleted or
 * gets a reaction. The exported functions choose who is told and in which words, and push then
 * decides for each recipient whether an event goes out and whether it shows a notification. Every
 * event carries the message as that recipient sees it, so a device can update itself even when it
 * stays quiet.
 */
import { isWanted } from '../notifications/push.ts';
import type { World } from '../world.ts';
import type { ConversationRow, MessageRow } from './data.ts';
import { isInRoom } from './live.ts';
import { plainText, showMessage } from './show.ts';

/**
 * The order matters: push picks the words by index, 0 for Vietnamese and 1 for English.
 */
type Wording = readonly [vi: string, en: string];

/** What a push says about a message that has no text of its own. */
const TEXTS: Record<string, Wording> = {
  ATTACH_FILE_MESSAGE: ['Đã gửi ảnh hoặc video', 'Sent photos or a video'],
  STICKER_MESSAGE: ['Đã gửi một nhãn dán', 'Sent a sticker'],
  SHARE_POST_MESSAGE: ['Đã chia sẻ một bài viết', 'Shared a post'],
  NOTIFICATION_MESSAGES_RENAME_CONVERSATION: ['Đã đổi tên nhóm', 'Renamed the group'],
  NOTIFICATION_MESSAGES_CHANGE_CONVERSATION_AVATAR: ['Đã đổi ảnh nhóm', 'Changed the group photo'],
  NOTIFICATION_MESSAGES_ADD_USER_TO_COVERSATION: ['Đã thêm thành viên', 'Added somebody to the group'],
  NOTIFICATION_MESSAGES_REMOVE_USER_FROM_COVERSATION: ['Đã xóa một thành viên', 'Removed a member'],
  NOTIFICATION_MESSAGES_LEAVE_COVERSATION: ['Đã rời nhóm', 'Left the group'],
  NOTIFICATION_MESSAGES_ASSIGN_ADMIN: ['Đã chọn trưởng nhóm mới', 'Chose a new admin'],
  NOTIFICATION_MESSAGE_SCREENSHOT: ['Đã chụp màn hình cuộc trò chuyện', 'Took a screenshot of the chat'],
};
const REACTED: Wording = ['Đã bày tỏ cảm xúc về tin nhắn của bạn', 'Reacted to your message'];

/**
 * A message's own text wins over the phrase for its kind, and is the same in both languages. A
 * kind without text or phrase gets empty words rather than undefined.
 */
function wordingOf({ messageType, message }: MessageRow): Wording {
  if (messageType === 'SYSTEM_MESSAGE') {
    // System messages store both languages as JSON, so they must be handled before plainText, or
    // the raw JSON would be shown.
    const { vi, en } = JSON.parse(message);
    return [vi, en];
  }
  const text = plainText(message);
  return text ? [text, text] : (TEXTS[messageType] ?? ['', '']);
}

type Told = { by: number; wording: Wording; otherData?: object };

/**
 * Without anything to tell, or for somebody who wants to hear nothing, the devices show nothing: they only take over
 * what has become of the message.
 */
function push(world: World, conversation: ConversationRow, row: MessageRow, to: number, told?: Told) {
  // Whoever is in the room gets no event at all, not even a quiet one.
  if (isInRoom(world, conversation.code, to)) return;
  // Muting this conversation or not wanting messages in general drops the notification but keeps
  // the data.
  const isSilent = conversation.mutedIds.includes(to) || !isWanted(world, to, 'MESSAGE');
  const isEnglish = world.accounts.need(to).settings?.language === 'en';
  // One event for each recipient, because the language, the muting and the result of showMessage
  // differ between them.
  world.events.emit('push', {
    to: [to],
    notification:
      told && !isSilent
        ? { title: world.accounts.need(told.by).name ?? 'Tavuro', body: told.wording[isEnglish ? 1 : 0] }
        : undefined,
    data: {
      notificationType: 'MESSAGE',
      message: JSON.stringify(showMessage(world, row, to)),
      ...(told?.otherData && { otherData: JSON.stringify(told.otherData) }),
    },
  });
}

const othersIn = ({ memberIds }: ConversationRow, { userId }: MessageRow) =>
  memberIds.filter((id) => id !== userId);

export function pushMessage(world: World, conversation: ConversationRow, row: MessageRow) {
  for (const id of othersIn(conversation, row))
    push(world, conversation, row, id, { by: row.userId, wording: wordingOf(row) });
}

export function pushDeletion(world: World, conversation: ConversationRow, row: MessageRow) {
  // No words are passed, so no notification appears and just the changed message travels.
  for (const id of othersIn(conversation, row)) push(world, conversation, row, id);
}

export function pushReaction(world: World, conversation: ConversationRow, row: MessageRow, by: number) {
  // The reaction is read from the row, so it must be stored before this is called; if none is
  // there, nothing is sent.
  const reaction = row.reactions.get(by);
  // Nobody is told of a reaction to their own message, nor after leaving the conversation.
  if (!reaction || row.userId === by || !conversation.memberIds.includes(row.userId)) return;
  const reactionData = { fromUserId: by, messageId: row._id, reactionStatus: reaction.emoticonId };
  push(world, conversation, row, row.userId, { by, wording: REACTED, otherData: { reactionData } });
}
