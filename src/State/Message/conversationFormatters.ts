/*
 * Turns what the service sends about conversations, members and readers into the records that the
 * state keeps. A conversation sends its participants through formatMembers and its last message
 * through formatMessage. Lists that are null or missing count as empty. Some fields are left out
 * when they have no value, so spreading such a record over another leaves the other's value in
 * place.
 */
import { CONVERSATION_TYPE } from '@/Config/messages';
import { FOLLOW_STATUS } from '@/Config/follow';
import type { ServerConversation, ServerMessageReader, ServerParticipant } from '@/Services/rest';
import { getCurrentUserId } from '@/Utils/currentUser';
import { readRecord } from '@/Utils/json';

import { filled, listOf } from './fields';
import { formatMessage } from './formatters';
import type { ConversationRecord, MemberRecord, MessageReaderRecord } from './records';

export const formatMember = (participant: ServerParticipant): MemberRecord => {
  // The two flags are set only when true, so a member without isAdmin is an ordinary one.
  const { userId, name, avatar, avatarBlur, label, isAdmin, isOnline } = participant;
  return {
    ...filled({ userId, id: userId, name }),
    avatar: { urlBlur: avatarBlur, urlTiny: avatar },
    label: readRecord(label),
    ...(isAdmin && { isAdmin }),
    ...(isOnline && { isOnline }),
  };
};

type Participants = { participants?: ServerParticipant[] | null };

/** Takes a conversation or a page of its members. */
export const formatMembers = (given?: Participants | ServerParticipant[] | null) =>
  listOf(Array.isArray(given) ? given : given?.participants).map(formatMember);

export const formatConversation = (conversation: Partial<ServerConversation>): ConversationRecord => {
  const { conversationType, conversationName, conversationAvatar, participants } = conversation;
  const currentUserId = getCurrentUserId();
  // In a group this is merely the first of several others, which is why only a pair takes its
  // targetUserId from it and a group gets no label.
  const other = listOf(participants).find(({ userId }) => userId !== currentUserId);
  // An empty name is kept as text but leaves haveConversationName false, while a missing one
  // leaves the key out. isAvailable starts as true, and createConversation overrides it for a new
  // pair. targetIsReady needs two participants: with one listed it is false.
  return {
    conversationType: conversationType as CONVERSATION_TYPE,
    conversationCode: String(conversation.conversationCode),
    userId: Number(conversation.userId),
    ...(conversationType === CONVERSATION_TYPE.PAIR && { targetUserId: other?.userId }),
    receiveNotification: conversation.receiveNotification ?? true,
    totalUnread: Number(conversation.unreadMessage ?? 0),
    lastMessage: formatMessage(conversation.lastMessageObj),
    updatedAt: String(conversation.updatedAt),
    createdAt: String(conversation.createdAt),
    ...(typeof conversationName === 'string' && { conversationName }),
    isOnline: conversation.isOnline,
    ...filled({
      conversationAvatarBlur: conversationAvatar?.urlBlur,
      conversationAvatarTiny: conversationAvatar?.urlTiny,
      members: formatMembers(conversation),
    }),
    ...(conversationType !== CONVERSATION_TYPE.GROUP && { label: readRecord(other?.label) }),
    isAdmin: conversation.isAdmin,
    isAvailable: true,
    targetIsReady: listOf(participants).length >= 2,
    haveConversationName: !!conversationName,
  };
};

export const formatConversations = (conversations?: Partial<ServerConversation>[] | null) =>
  listOf(conversations).map(formatConversation);

/**
 * The reader's id fills both id and userId. A reader counts as available unless the service says
 * otherwise.
 */
export const formatMessageReader = (reader: ServerMessageReader): MessageReaderRecord => ({
  id: reader.id,
  userId: reader.id,
  name: reader.name,
  avatar: reader.avatar,
  avatarBlur: reader.avatarBlur,
  followStatus: reader.followStatus ?? FOLLOW_STATUS.NONE,
  label: readRecord(reader.label),
  isAvailable: reader.isAvailable ?? true,
});

export const formatMessageReaders = (readers?: ServerMessageReader[] | null) =>
  listOf(readers).map(formatMessageReader);
