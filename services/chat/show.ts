/*
 * Shapes stored rows into what the app receives: people, reactions, messages and conversations.
 * personOf is the common source of names and pictures, so hiding a closed account there hides it
 * in messages, quotes, reactions and participant lists alike. Most results depend on a viewer, who
 * decides the own reaction, the unread count, the follow status and the name of a pair. Nothing
 * here changes the world, so the functions can be called in any order.
 */
import { showMediaById, showMediaList } from '../media/data.ts';
import { findFollow, isAvailable } from '../users/data.ts';
import { showLabel } from '../users/user.ts';
import type { World } from '../world.ts';
import { messagesFor, type ConversationRow, type MessageRow } from './data.ts';
import { isOnline, isSomebodyOnline } from './live.ts';

const NEWEST_REACTIONS = 10;

/** Accounts that are closed keep their place in old messages, without name and picture. */
function personOf(world: World, id: number) {
  // The account must exist even when it is closed, as need is called before the check.
  const account = world.accounts.need(id);
  if (!isAvailable(world, id)) return { name: null, avatar: null, avatarBlur: null, label: null };
  const avatar = showMediaById(world, account.avatarId);
  return {
    name: account.name,
    avatar: avatar?.urlTiny ?? null,
    avatarBlur: avatar?.urlBlur ?? null,
    label: showLabel(account),
  };
}

export const showUser = (world: World, id: number) => {
  const { name, avatar, avatarBlur } = personOf(world, id);
  return { id, name, avatar, avatarBlur };
};

export const showReader = (world: World, id: number, viewerId: number) => ({
  id,
  ...personOf(world, id),
  followStatus: findFollow(world, viewerId, id)?.followStatus ?? 'NONE',
  isAvailable: isAvailable(world, id),
});

/** A message's reactions, the newest first. */
export const showReactions = (world: World, { reactions }: MessageRow) =>
  [...reactions].toReversed().map(([userId, reaction]) => {
    const { name, avatar } = personOf(world, userId);
    return { userId, name, avatar, ...reaction };
  });

/** Names in place of mention markup. */
export const plainText = (text: string) => text.replace(/[@&]\[([^\]]*)\]\([^)]*\)/g, '$1');

/**
 * A link to one of the service's own pages is stored as a path and gets the current address here:
 * /pages/plain becomes the address followed by /pages/plain. Other links and texts stay as they
 * are.
 */
const textOf = (world: World, { messageType, message }: MessageRow) =>
  messageType === 'LINK_MESSAGE' && message.startsWith('/') ? world.address + message : message;

/**
 * A quote carries no quote of its own, so a chain of answers ends after one step. Without a row
 * the result is undefined.
 */
function showQuoted(world: World, row: MessageRow | undefined) {
  return (
    row && {
      id: row._id,
      conversationCode: row.conversationCode,
      message: textOf(world, row),
      messageType: row.messageType,
      attachments: showMediaList(world, row.mediaIds),
      postId: row.postId,
      userId: row.userId,
      userName: personOf(world, row.userId).name ?? undefined,
    }
  );
}

/** A message as the app gets it, from pages, the socket and push messages alike. */
export function showMessage(world: World, row: MessageRow, viewerId: number) {
  // The fields taken out here are sent under other names or in another form. The reactions have to
  // be, since a Map turns into an empty object in JSON.
  const { mediaIds, replyingMessageId, isForward, notice, readerIds, reactions, message: _, ...rest } = row;
  const { name, avatar, label } = personOf(world, row.userId);
  // One entry for each reaction, repeats included, so the statistics count them all while
  // emoticons stops at the newest ten. LIKE, HAHA, LIKE gives LIKE 2 and HAHA 1.
  const kinds = [...reactions.values()].map(({ emoticonId }) => emoticonId);
  const own = reactions.get(viewerId);
  // The raw text keeps the mention markup, and message is the same text with names in its place:
  // &[Huế](3) becomes Huế.
  const rawMessage = textOf(world, row);
  return {
    ...rest,
    updatedAt: row.createdAt,
    rawMessage,
    message: plainText(rawMessage),
    user: [{ name, avatar, label }],
    attachments: showMediaList(world, mediaIds),
    readUserIds: readerIds,
    data: {
      isForward,
      replyingMessageId,
      replyingMessage: showQuoted(world, world.messages.get(replyingMessageId ?? '')),
      newConversationName: notice?.newConversationName,
      users: notice?.userIds?.map((id) => ({ id, name: personOf(world, id).name ?? '' })),
    },
    emoticons: showReactions(world, row).slice(0, NEWEST_REACTIONS),
    emoticonStatistics: [...new Set(kinds)].map((emoticonId) => ({
      emoticonId,
      count: kinds.filter((kind) => kind === emoticonId).length,
    })),
    emoticonReacted: own ? [{ emoticonId: own.emoticonId }] : [],
  };
}

export const showParticipant = (
  world: World,
  { adminId }: ConversationRow,
  id: number,
  viewerId: number,
) => ({
  userId: id,
  ...personOf(world, id),
  isAdmin: id === adminId,
  isOnline: isOnline(world, id, viewerId),
});

/** What a conversation is called; groups without a name are called by their members, which the app does. */
export function nameOf(world: World, { type, name, memberIds }: ConversationRow, viewerId: number) {
  // A pair is named after whoever is not the viewer, so each side sees the other's name. It is
  // null when there is no other member or the other account is closed.
  const otherId = memberIds.find((id) => id !== viewerId);
  return type === 'GROUP' ? (name ?? null) : otherId ? personOf(world, otherId).name : null;
}

export function showConversation(world: World, conversation: ConversationRow, viewerId: number) {
  const { code, type, createdAt, memberIds, adminId, avatarId, unread, mutedIds } = conversation;
  // Messages come newest first, so the first one is the last written. If the viewer has none, the
  // message is null and updatedAt falls back to the conversation's own creation time.
  const last = messagesFor(world, conversation, viewerId)[0];
  const avatar = showMediaById(world, avatarId);
  return {
    conversationCode: code,
    conversationType: type,
    userId: adminId ?? memberIds[0],
    // The app takes a pair with one participant for one whose other user has gone.
    participants: memberIds
      .filter((id) => isAvailable(world, id))
      .map((id) => showParticipant(world, conversation, id, viewerId)),
    receiveNotification: !mutedIds.includes(viewerId),
    unreadMessage: unread[viewerId] ?? 0,
    lastMessageObj: last ? showMessage(world, last, viewerId) : null,
    updatedAt: last?.createdAt ?? createdAt,
    createdAt,
    conversationName: nameOf(world, conversation, viewerId),
    conversationAvatar: avatar && { urlBlur: avatar.urlBlur, urlTiny: avatar.urlTiny },
    isOnline: isSomebodyOnline(world, conversation, viewerId),
    isAdmin: adminId === viewerId,
  };
}
