import { sessionOf } from '../accounts/sessions.ts';
import { isAvailable, isBlockBetween } from '../users/data.ts';
import type { World } from '../world.ts';
import { findPair, type ConversationRow } from './data.ts';

/** The sockets of all devices that are still signed in. */
const openSockets = (world: World) => [...world.sockets].filter(({ data }) => sessionOf(world, data.token));

/** Whether somebody looks at the conversation right now. */
export const isInRoom = (world: World, code: string, userId: number) =>
  openSockets(world).some(({ data, rooms }) => data.userId === userId && rooms.has(code));

type Event = {
  name: string;
  /** Who acted; the event reaches all their devices. */
  by?: number;
  show: (receiverId: number) => unknown;
};

/** Tells those who look at the conversation. The others get a push message or find out when they look. */
export function emitInRoom(world: World, code: string, { name, by, show }: Event) {
  for (const socket of openSockets(world)) {
    const { userId } = socket.data;
    if (socket.rooms.has(code) || userId === by) socket.emit(name, show(userId));
  }
}

/** Tells these users wherever in the app they are. */
export function emitToUsers(world: World, userIds: number[], { name, show }: Event) {
  for (const socket of openSockets(world))
    if (userIds.includes(socket.data.userId)) socket.emit(name, show(socket.data.userId));
}

/** Sends somebody's devices out of a conversation that they have left. */
export function closeRoom(world: World, code: string, userId: number) {
  for (const socket of world.sockets) if (socket.data.userId === userId) void socket.leave(code);
}

/** What keeps the user from writing to the other one of a pair; 0 when nothing does. */
export function blockStatusOf(world: World, { type, memberIds }: ConversationRow, userId: number) {
  if (type !== 'PAIR') return 0;
  const otherId = memberIds.find((id) => id !== userId);
  if (!otherId || !isAvailable(world, otherId)) return 'IS_NOT_AVAILABLE';
  if (!isBlockBetween(world, userId, otherId)) return 0;
  const isOwn = world.blocks.find((row) => row.userId === userId && row.blockedId === otherId);
  return isOwn ? 'TO_BLOCK' : 'IS_BLOCKED';
}

/** After one of two users has blocked or unblocked the other. */
export function tellBlockStatus(world: World, one: number, other: number) {
  const pair = findPair(world, one, other);
  if (!pair) return;
  const show = (id: number) => ({
    conversationCode: pair.code,
    blockStatus: blockStatusOf(world, pair, id),
  });
  emitToUsers(world, pair.memberIds, { name: 'changeBlockStatus', show });
}

/** Whether the viewer may see that somebody has the app open. */
export const isOnline = (world: World, id: number, viewerId: number) =>
  world.online.has(id) && !isBlockBetween(world, viewerId, id);

/** Whether another member is there to answer. */
export const isSomebodyOnline = (world: World, { type, memberIds }: ConversationRow, viewerId: number) =>
  type !== 'SYSTEM' && memberIds.some((id) => id !== viewerId && isOnline(world, id, viewerId));

/** Marks a user as there or gone, for all who share a conversation with them. */
export function setOnline(world: World, userId: number, isThere: boolean) {
  if (isThere === world.online.has(userId)) return;
  if (isThere) world.online.add(userId);
  else world.online.delete(userId);

  const theirs = world.conversations.where(({ memberIds }) => memberIds.includes(userId));
  for (const socket of openSockets(world)) {
    const receiverId = socket.data.userId;
    const shared = theirs.filter(({ memberIds }) => receiverId !== userId && memberIds.includes(receiverId));
    for (const state of [true, false]) {
      const rows = shared.filter((row) => isSomebodyOnline(world, row, receiverId) === state);
      const conversationCode = rows.map(({ code }) => code);
      if (conversationCode.length) socket.emit('activeUser', { conversationCode, isOnline: state });
    }
  }
}
