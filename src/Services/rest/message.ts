import { MESSAGES_IP } from '@/Config/endpoints';
import type { MEDIA_STORE_TYPE } from '@/Config/messages';
import { PAGE_LIMIT } from '@/Config/paging';
import { createClient, path, type Content } from './client';
import type {
  ServerAttachment,
  ServerConversation,
  ServerMessage,
  ServerMessageReaction,
  ServerMessageReader,
  ServerParticipant,
  ServerRelatedUser,
} from './messageRecords';

type InConversation = { conversationCode: string };
type OfMessage = { messageId: string };
type Member = InConversation & { userId: number; userName: string };

type ConversationsRequest = {
  keyword?: string;
  limit?: number;
  /** Only conversations changed before this time. */
  lastTs?: string;
  conversationType?: string;
};
/** Messages older than `lastId`, or all from `fromId` to `toId` with the limit -1. */
type MessagesRequest = InConversation & {
  limit?: number;
  lastId?: string;
  fromId?: string;
  toId?: string;
} & Pick<Content, 'controller' | 'timeout'>;
type MediaStoreRequest<Kind> = InConversation & {
  resourceType: Kind;
  lastTs?: string;
  limit?: number;
};
type EmoticonsRequest = OfMessage & { emoticonId?: string; lastCreatedAt?: string; limit?: number };
type GroupAvatarRequest = InConversation & { conversationAvatar: { urlBlur: string; urlTiny: string } };

const { api, send, ask } = createClient(MESSAGES_IP);

export const MessageServiceApi = {
  api,

  getConversations: ({ keyword, limit = PAGE_LIMIT.CONVERSATION, ...params }: ConversationsRequest) =>
    ask<ServerConversation[]>('GET', '/conversation', { params: { ...params, limit, q: keyword } }),
  getUnreadMessageTotal: () => ask<{ total: number }>('GET', '/conversation/total-unread'),
  /** The existing conversation when there is one with that one user. */
  createConversation: ({ targetUserIds }: { targetUserIds: number[] }) =>
    targetUserIds.length > 1
      ? ask<ServerConversation>('POST', '/conversation/group', {
          data: { conversationType: 'GROUP', targetUserId: targetUserIds },
        })
      : ask<ServerConversation>('POST', '/conversation/pair', {
          data: { conversationType: 'PAIR', targetUserId: targetUserIds[0] },
        }),
  changeNotifyStatus: ({ conversationCode, ...data }: InConversation & { receiveNotification: boolean }) =>
    send('POST', path`/conversation/${conversationCode}/notification`, { data }),
  deleteConversation: ({ conversationCode, ...data }: InConversation & { isDeleteBothSide?: boolean }) =>
    send('DELETE', path`/conversation/${conversationCode}`, { data }),
  renameConversation: (data: InConversation & { newName: string; userName: string }) =>
    send('POST', '/conversation/rename', { data }),
  updateGroupAvatar: ({ conversationCode, ...data }: GroupAvatarRequest) =>
    send('PATCH', path`/conversation/${conversationCode}/avatar-group`, { data }),

  getMessageMembers: ({
    conversationCode,
    q = '',
    offset = 0,
    ...params
  }: InConversation & { q?: string; offset?: number }) =>
    ask<ServerParticipant[] | { participants: ServerParticipant[] }>(
      'GET',
      path`/conversation/${conversationCode}/users-group`,
      { params: { ...params, q: q.trim().toLowerCase(), offset } },
    ),
  addMember: (data: InConversation & { userIds: number[]; userNames: string[] }) =>
    ask<ServerConversation>('POST', '/conversation/member/add', { data }),
  removeMemberFromGroup: (data: Member) => send('POST', '/conversation/member/remove', { data }),
  changeGroupAdmin: (data: Member) => send('POST', '/conversation/admin/transfer', { data }),

  getMessages({ conversationCode, limit = PAGE_LIMIT.MESSAGE, ...given }: MessagesRequest) {
    const { controller, timeout, ...params } = given;
    const content = { params: { ...params, limit }, controller, timeout };
    return ask<ServerMessage[]>('GET', path`/message/${conversationCode}`, content);
  },
  deleteMessage: ({ messageId }: OfMessage) => send('DELETE', path`/message/${messageId}`),
  updateMessageStatus: ({ messageId, ...data }: OfMessage & InConversation) =>
    send('PATCH', path`/message/status/${messageId}`, { data }),
  getMediaStore: <Kind extends MEDIA_STORE_TYPE>({
    conversationCode,
    limit = PAGE_LIMIT.MESSAGE_MEDIA_STORE,
    ...params
  }: MediaStoreRequest<Kind>) =>
    ask<(Kind extends typeof MEDIA_STORE_TYPE.LINK ? ServerMessage : ServerAttachment)[]>(
      'GET',
      path`/message/attachment/${conversationCode}`,
      { params: { ...params, limit } },
    ),

  /** An empty `emoticonId` takes the reaction back. */
  patchReactMessage: (data: OfMessage & { emoticonId: string }) =>
    ask<ServerMessage>('PATCH', '/message/emoticon', { data }),
  getEmoticons: ({
    messageId,
    emoticonId,
    lastCreatedAt,
    limit = PAGE_LIMIT.MESSAGE_EMOTION,
  }: EmoticonsRequest) => {
    const filter = {
      limit,
      lastCreatedAt: lastCreatedAt || undefined,
      emoticonIds: emoticonId ? [emoticonId] : undefined,
    };
    return ask<ServerMessageReaction[]>('GET', path`/message/emoticon/${messageId}`, {
      params: { filter: JSON.stringify(filter) },
    });
  },
  getMessageReaders: ({
    messageId,
    offset = 0,
    limit = PAGE_LIMIT.MESSAGE_READER,
  }: OfMessage & { offset?: number; limit?: number }) =>
    ask<{ data: ServerMessageReader[]; total: number }>('GET', path`/message/seen-user/${messageId}`, {
      params: { offset, limit },
    }),

  getRelatedUsers: ({
    offset = 0,
    limit = PAGE_LIMIT.RELATED_USER,
    ...params
  }: {
    q?: string;
    offset?: number;
    limit?: number;
  }) =>
    ask<{ data: ServerRelatedUser[]; count: number }>('GET', '/user/suggestions', {
      params: { ...params, offset, limit },
    }),
};
