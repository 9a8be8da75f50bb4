/*
 * Opens pairs and groups, changes a group's members, admin, name and picture, and clears
 * conversations for their members. Functions that change a group start with needGroup, change the
 * shared row in place and then call saveMessage to record a notice of it. The checks come before
 * the first change, so a refusal there leaves the row as it was. Clearing saves no notice and
 * deletes no message: it moves the time from which a member can read.
 */
import { randomUUID } from 'node:crypto';
import { needOwnMedia } from '../media/data.ts';
import { Refusal } from '../refusal.ts';
import { isAvailable, isBlockBetween } from '../users/data.ts';
import type { World } from '../world.ts';
import { findPair, messagesFor, needConversation, type ConversationRow } from './data.ts';
import { closeRoom, emitToUsers } from './live.ts';
import { findMedia } from './media.ts';
import { saveMessage } from './write.ts';

/**
 * The given row is spread last, over the defaults. The lists and records are made anew in each
 * call, so no two conversations share them.
 */
const add = (world: World, row: Pick<ConversationRow, 'type' | 'memberIds' | 'adminId'>) =>
  world.conversations.add({
    code: randomUUID(),
    createdAt: new Date().toISOString(),
    unread: {},
    mutedIds: [],
    clearedAt: {},
    ...row,
  });

/** The conversation of two, which is made only once. */
export function openPair(world: World, userId: number, otherId: number) {
  world.accounts.need(otherId);
  if (otherId === userId) throw new Refusal('BAD_REQUEST');
  // findPair does not care who is named first, so both users get the same row whichever of them
  // opens it.
  return findPair(world, userId, otherId) ?? add(world, { type: 'PAIR', memberIds: [userId, otherId] });
}

/**
 * One unavailable or blocked user refuses the whole list. Blocks are checked between the acting
 * user and each new member, not among the new members.
 */
function checkNewMembers(world: World, userId: number, ids: number[]) {
  for (const id of ids) {
    world.accounts.need(id);
    if (!isAvailable(world, id) || isBlockBetween(world, userId, id))
      throw new Refusal('PERMISSION_DENIED', { status: 403 });
  }
}

export function openGroup(world: World, userId: number, otherIds: number[]) {
  // The set drops repeated ids and the creator's own: user 4 with [4, 7, 7] makes [4, 7], which is
  // too few, while [7, 9] makes a group of three.
  const memberIds = [...new Set([userId, ...otherIds])];
  if (memberIds.length < 3) throw new Refusal('BAD_REQUEST');
  checkNewMembers(world, userId, otherIds);
  return add(world, { type: 'GROUP', memberIds, adminId: userId });
}

/**
 * Somebody who is not a member gets OBJECT_NOT_FOUND from needConversation; a member gets
 * BAD_REQUEST when the conversation is no group.
 */
function needGroup(world: World, code: string, userId: number) {
  const group = needConversation(world, code, userId);
  if (group.type !== 'GROUP') throw new Refusal('BAD_REQUEST');
  return group;
}

function checkAdmin({ adminId }: ConversationRow, userId: number) {
  if (adminId !== userId) throw new Refusal('PERMISSION_DENIED', { status: 403 });
}

export function renameGroup(world: World, code: string, userId: number, newName: string) {
  const group = needGroup(world, code, userId);
  group.name = newName.trim();
  const messageType = 'NOTIFICATION_MESSAGES_RENAME_CONVERSATION';
  const notice = { newConversationName: group.name };
  saveMessage(world, group, { userId, messageType, notice }, 'conversationRenamed');
}

export function changeGroupPicture(world: World, code: string, userId: number, address: string) {
  const group = needGroup(world, code, userId);
  const picture = findMedia(world, address);
  // Ownership is checked before avatarId is set, so a refused picture leaves the old one in place.
  needOwnMedia(world, picture.id, userId);
  group.avatarId = picture.id;
  const messageType = 'NOTIFICATION_MESSAGES_CHANGE_CONVERSATION_AVATAR';
  saveMessage(world, group, { userId, messageType });
}

export function addMembers(world: World, code: string, userId: number, ids: number[]) {
  const group = needGroup(world, code, userId);
  // Leaves only ids that are really new: members [1, 2, 3] and ids [3, 5, 5] give [5]. When none
  // are left, the group comes back unchanged and no notice is saved.
  const newIds = [...new Set(ids)].filter((id) => !group.memberIds.includes(id));
  checkNewMembers(world, userId, newIds);
  if (newIds.length) {
    group.memberIds.push(...newIds);
    const messageType = 'NOTIFICATION_MESSAGES_ADD_USER_TO_COVERSATION';
    saveMessage(world, group, { userId, messageType, notice: { userIds: newIds } }, 'participantAdded');
  }
  return group;
}

/** The admin removes others; everybody can leave. */
export function removeMember(world: World, code: string, userId: number, removedId: number) {
  const group = needGroup(world, code, userId);
  const isLeaving = removedId === userId;
  if (!isLeaving) checkAdmin(group, userId);
  if (!group.memberIds.includes(removedId)) throw new Refusal('OBJECT_NOT_FOUND');
  // Must come before the choice of a new admin, so that the first id is somebody who stays: when
  // admin 4 leaves [4, 7, 9], the list becomes [7, 9] and 7 leads.
  group.memberIds = group.memberIds.filter((id) => id !== removedId);
  // The app lets an admin choose somebody before leaving; a group never stays without one.
  if (group.adminId === removedId) group.adminId = group.memberIds[0];
  const messageType = isLeaving
    ? 'NOTIFICATION_MESSAGES_LEAVE_COVERSATION'
    : 'NOTIFICATION_MESSAGES_REMOVE_USER_FROM_COVERSATION';
  const notice = { userIds: [removedId] };
  saveMessage(world, group, { userId, messageType, notice }, 'participantRemoved');
  // Comes last: until then the removed user's sockets are still in the room, so what is sent there
  // during saveMessage can reach them.
  closeRoom(world, code, removedId);
}

export function changeAdmin(world: World, code: string, userId: number, newAdminId: number) {
  const group = needGroup(world, code, userId);
  checkAdmin(group, userId);
  if (!group.memberIds.includes(newAdminId)) throw new Refusal('OBJECT_NOT_FOUND');
  group.adminId = newAdminId;
  const messageType = 'NOTIFICATION_MESSAGES_ASSIGN_ADMIN';
  const notice = { userIds: [newAdminId] };
  saveMessage(world, group, { userId, messageType, notice }, 'adminTransferred');
}

/** Deletes what was said for one member, or for both of a pair. A new message brings the conversation back. */
export function clearConversation(world: World, code: string, userId: number, isBothSide: boolean) {
  const conversation = needConversation(world, code, userId);
  if (conversation.type === 'SYSTEM') throw new Refusal('BAD_REQUEST');
  // Clearing both sides works for pairs only; in a group the wish is ignored and just the user's
  // own side is cleared.
  const ids = isBothSide && conversation.type === 'PAIR' ? conversation.memberIds : [userId];
  for (const id of ids) {
    const newest = messagesFor(world, conversation, id)[0];
    // Messages up to and including this time are hidden: after 10:00 and 10:05 the mark is 10:05,
    // and one from 10:06 shows again. With nothing to read, the earlier mark or the creation time
    // is used, so that there is a mark even then; the conversation list needs it to hide an empty
    // group.
    conversation.clearedAt[id] = newest?.createdAt ?? conversation.clearedAt[id] ?? conversation.createdAt;
    conversation.unread[id] = 0;
  }
  emitToUsers(world, ids, { name: 'conversationDeleted', show: () => code });
}
