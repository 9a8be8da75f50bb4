import { MESSAGE_STATUS, MESSAGE_TYPE } from '@/Config/messages';
import type { ServerAttachment, ServerMessage } from '@/Services/rest';
import { withoutDirectionMarks } from '@/Utils/directionMarks';
import { readRecord } from '@/Utils/json';
import { toId } from '@/Utils/toId';

import { filled, listOf } from './fields';
import type { MessageRecord, StoredMedia } from './records';

/** A message as the server or this device holds it while it is on its way. */
type MessageSource = Partial<ServerMessage> & { uploadMediaProgress?: number };

const formatData = (data: ServerMessage['data']) =>
  filled({
    newConversationName: data?.newConversationName,
    users: listOf(data?.users),
    replyingMessage: data?.replyingMessage,
    replyingMessageId: data?.replyingMessageId,
    isForward: data?.isForward || undefined,
  });

const formatSender = ({ user, userName }: MessageSource) => {
  const sender = listOf(user)[0];
  const name = sender?.name || userName;
  if (!name) return undefined;
  return {
    userName: name,
    ownerMessage: { urlBackground: sender?.avatar, name, label: readRecord(sender?.label) },
  };
};

/** A message that its sender has taken back: nothing of what it said stays, whatever the service still tells of it. */
export const takeBack = <Message extends Partial<MessageRecord>>(message: Message): Message => ({
  ...message,
  messageType: MESSAGE_TYPE.DELETED,
  message: undefined,
  attachments: undefined,
  data: undefined,
  postId: undefined,
});

/** Takes a message of the service or its JSON text, from a page, the socket or a push message. */
export const formatMessage = (given?: MessageSource | string | null): MessageRecord => {
  const source = withoutDirectionMarks(readRecord<MessageSource>(given));
  const { uploadMediaProgress } = source;
  const reaction = listOf(source.emoticonReacted)[0];
  const message: MessageRecord = {
    id: source._id ?? '',
    conversationCode: String(source.conversationCode ?? ''),
    messageType: source.messageType as MESSAGE_TYPE | undefined,
    createdAt: source.createdAt,
    userId: toId(source.userId),
    ...formatSender(source),
    status: (source.status ?? MESSAGE_STATUS.SENT) as MESSAGE_STATUS,
    ...filled({
      message: source.rawMessage || source.message,
      updatedAt: source.updatedAt,
      hash: source.hash,
      locale: source.locale,
      postId: source.postId,
      attachments: listOf(source.attachments),
      readUserIds: listOf(source.readUserIds),
      data: formatData(source.data),
      uploadMediaProgress: typeof uploadMediaProgress === 'number' ? uploadMediaProgress : undefined,
    }),
    emoticonStatistics: listOf(source.emoticonStatistics).sort((a, b) => b.count - a.count),
    reacted: !!reaction,
    emoticonReacted: reaction,
    emoticons: listOf(source.emoticons),
  };
  return message.messageType === MESSAGE_TYPE.DELETED ? takeBack(message) : message;
};

export const formatMessages = (messages?: MessageSource[] | null) => listOf(messages).map(formatMessage);

export const formatStoredMedia = (media?: ServerAttachment[] | null): StoredMedia[] =>
  listOf(media).map((one) => ({ ...one, id: `${one.createdAt} ${one.id}` }));

/**
 * Keeps each reader on the newest message that they have read, where their picture is shown. The messages
 * come newest first.
 */
export const formatReadersForMessages = (messages: MessageRecord[]): MessageRecord[] => {
  const placed = new Set<number>();
  return messages.map((message) => {
    // Most of a long list: they stay as they are, so that their rows are not drawn again.
    if (message.readUserIds?.length === 0) return message;
    const readUserIds = [...new Set(listOf(message.readUserIds))].filter((id) => !placed.has(id));
    for (const id of readUserIds) placed.add(id);
    const isSame = message.readUserIds?.length === readUserIds.length;
    return isSame ? message : { ...message, readUserIds };
  });
};

/** The text that a conversation's input keeps: without a mention that was only begun. */
export const formatBackupText = (text?: string | null) => (text ?? '').trim().replace(/[@&]$/, '').trim();
