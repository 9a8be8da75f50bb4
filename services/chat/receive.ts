import { Refusal } from '../refusal.ts';
import { text } from '../text.ts';
import type { World } from '../world.ts';
import { messagesFor, needConversation } from './data.ts';
import { findMedia } from './media.ts';
import { needOpenConversation, resendMessage, saveMessage } from './write.ts';

/** What people write; all other kinds are made here. */
const KINDS = [
  'SIMPLE_MESSAGES',
  'LINK_MESSAGE',
  'ATTACH_FILE_MESSAGE',
  'STICKER_MESSAGE',
  'SHARE_POST_MESSAGE',
];

/** Takes a message from a device. One that it sends again, for want of an answer, is only confirmed again. */
export function receiveMessage(world: World, userId: number, given: any) {
  const code = text(given?.conversationCode);
  const hash = text(given?.hash);
  needConversation(world, code, userId);
  const known = [...world.messages.values()].find(
    (row) => hash && row.hash === hash && row.conversationCode === code && row.userId === userId,
  );
  if (known) return resendMessage(world, known);

  const conversation = needOpenConversation(world, code, userId);
  const { messageType, message, locale, postId, attachments, data } = given;
  const mediaIds = Array.isArray(attachments)
    ? attachments.map((each) => findMedia(world, text(each?.url)).id)
    : [];
  const isEmpty = !text(message).trim() && !mediaIds.length && !Number.isInteger(postId);
  if (isEmpty || !KINDS.includes(messageType) || conversation.type === 'SYSTEM')
    throw new Refusal('BAD_REQUEST');
  // An answer may be quicker than the confirmation of what it answers, which then goes by its hash.
  const replyingId = text(data?.replyingMessageId);
  const replyingTo =
    replyingId &&
    messagesFor(world, conversation, userId).find((row) => [row._id, row.hash].includes(replyingId));
  return saveMessage(world, conversation, {
    userId,
    messageType,
    message: text(message),
    hash: hash || undefined,
    locale: text(locale) || undefined,
    postId: Number.isInteger(postId) ? postId : undefined,
    mediaIds,
    isForward: data?.isForward === true || undefined,
    replyingMessageId: replyingTo ? replyingTo._id : undefined,
  });
}

export function receiveScreenshot(world: World, userId: number, given: any) {
  const conversation = needOpenConversation(world, text(given?.conversationCode), userId);
  const hash = text(given.hash) || undefined;
  saveMessage(world, conversation, { userId, messageType: 'NOTIFICATION_MESSAGE_SCREENSHOT', hash });
}
