/*
 * Builds the record of a new message from its content, the signed-in user and, for a reply, a
 * short copy of the message answered. It sends and stores nothing itself.
 */
import type { MESSAGE_TYPE } from '@/Config/messages';
import type { MessageRecord } from '@/State/Message';
import { getCurrentUserInfo } from '@/Utils/currentUser';
import { generateUUID, getMessageCreateAt } from '@/Utils/ids';

type Content = Pick<MessageRecord, 'message' | 'attachments' | 'postId' | 'locale'>;

/**
 * The quoted message's own data is not among these, so a reply to a reply does not nest the
 * earlier quote.
 */
const QUOTED = [
  'id',
  'conversationCode',
  'message',
  'messageType',
  'attachments',
  'postId',
  'userId',
  'userName',
] as const;

/** What a reply carries of the message that it answers. */
const quote = (message?: MessageRecord): Pick<MessageRecord, 'data'> => {
  // Without a message to answer, the spread below adds no data field at all.
  if (!message?.id) return {};
  // Undefined fields are left out; null ones are kept.
  const replyingMessage = Object.fromEntries(
    QUOTED.filter((name) => message[name] !== undefined).map((name) => [name, message[name]]),
  );
  return { data: { replyingMessageId: message.id, replyingMessage } as MessageRecord['data'] };
};

/** A message of the signed-in user, as the message service takes it. Nobody signed in: none. */
export const createMessage = (
  conversationCode: string,
  messageType: MESSAGE_TYPE,
  content: Content,
  replyMessage?: MessageRecord,
) => {
  const user = getCurrentUserInfo();
  if (!user?.id) return undefined;
  const hash = generateUUID();
  // The content is spread first, so the fields set below it win. The id and the hash start out as
  // the same value.
  return {
    ...content,
    ...quote(replyMessage),
    id: hash,
    hash,
    conversationCode,
    messageType,
    userId: Number(user.id),
    userName: user.name ?? undefined,
    createdAt: getMessageCreateAt(),
  };
};
