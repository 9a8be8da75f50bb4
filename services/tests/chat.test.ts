/*
 * Drives the chat service from outside, with real sockets and HTTP calls, against one world that
 * the tests share and change in turn. A device made by connect records what it hears; a test acts
 * on one device, then compares what the others heard. Since events arrive in their own time, tests
 * wait by calling hear, whose answered question marks the end of what was sent before it. Some
 * tests also reach into the world directly, to drop a line, expire tokens or write as somebody who
 * has no device.
 */
import assert from 'node:assert/strict';
import { io, type Socket } from 'socket.io-client';
import { PEOPLE } from '../accounts/samples.ts';
import { sendMessage } from '../chat/index.ts';
import type { Push } from '../world.ts';
import { openWorld, test } from './client.ts';

const { world, address, send, ask } = await openWorld();
const { main, partner, newcomer } = PEOPLE;
const code = `pair-${main}-${partner}`;

/**
 * The listener keeps this very array for the whole run, so a test that wants a fresh start sets
 * its length to 0 instead of replacing it.
 */
const pushes: Push[] = [];
world.events.on('push', (push) => pushes.push(push));

/**
 * Resolves with the first argument of the event. An event that fired before the call is missed, so
 * it has to be called before control returns to the event loop.
 */
const once = (socket: Socket, event: string) =>
  new Promise<any>((resolve) => void socket.once(event, resolve));

/** A device of a user, with all that it hears. */
async function connect(userId: number, token = world.signIn(userId).accessToken) {
  // Without forceNew, two devices could share one underlying connection. Without reconnection:
  // false, a line that a test cuts would come back by itself.
  const socket = io(`${address}/messages`, { auth: { token }, forceNew: true, reconnection: false });
  const heard: [name: string, ...given: any[]][] = [];
  // Set before the connection is up, so that nothing sent right after it is lost. Answers to
  // emitWithAck do not pass through here.
  socket.onAny((name, ...given) => heard.push([name, ...given]));
  // A refused connection shows itself as an event and not as an exception; the second branch turns
  // it into a rejection that tests can match by its message.
  await Promise.race([
    once(socket, 'connect'),
    once(socket, 'connect_error').then((error) => Promise.reject(error)),
  ]);
  /** What came since the last call. The answer to a question comes after all that was sent before it. */
  const hear = async () => {
    // Leaving a room that was not joined serves as a mere round trip. If the line is cut
    // meanwhile, this rejects and what was heard stays in the array.
    await socket.emitWithAck('leaveRoom', 'none');
    return heard.splice(0);
  };
  const call = (method: string, path: string, body?: object) => send(method, `/messages${path}`, body, token);
  const join = (room: string) => socket.emitWithAck('joinRoom', room);
  // Text and hash are the same, so a test can tell messages apart by hash; more comes last and can
  // override any field. There is no answer to wait for: follow it with hear.
  const write = (hash: string, more: object = {}) =>
    socket.emit('addMessage', {
      conversationCode: code,
      messageType: 'SIMPLE_MESSAGES',
      message: hash,
      hash,
      ...more,
    });
  return { socket, token, heard, hear, call, join, write };
}

const names = (events: [string, ...unknown[]][]) => events.map(([name]) => name);

test('two people write, read, react and take back; nobody else hears of it', async () => {
  const [linh, tablet, minh, stranger] = await Promise.all(
    [main, main, partner, newcomer].map((id) => connect(id)),
  );
  assert.deepEqual(await linh!.join(code), { roomId: code, blockStatus: 0 });
  await minh!.join(code);
  assert.equal((await stranger!.join(code)).error.message, 'OBJECT_NOT_FOUND');
  // Empties what joining may have caused, so that the next hear starts with the message.
  await Promise.all([linh, tablet, minh, stranger].map((device) => device!.hear()));

  // The writer sends just the id of the quoted message, and the saved one comes back with the
  // quoted message itself filled in.
  linh!.write('first', { userId: partner, data: { replyingMessageId: `${code}-1` } });
  const [[, message]] = (await linh!.hear()) as [[string, any]];
  assert.deepEqual([message.userId, message.hash, message.status], [main, 'first', 'RECEIVED']);
  assert.equal(message.data.replyingMessage.userId, partner);
  // The tablet has joined no room and still hears of the message, because it belongs to the
  // writer.
  assert.deepEqual(names(await tablet!.hear()), ['messageSaved']);

  const { _id: messageId } = message;
  // The payload names main, yet the event below reports partner: the reader is whoever owns the
  // socket.
  minh!.socket.emit('readMessage', { id: main }, messageId, code, message.createdAt);
  await minh!.call('PATCH', '/message/emoticon', { messageId, emoticonId: 'LOVE' });
  // The first hear of minh since the emptying, so the saved message still stands before the two
  // events he caused himself.
  const [saved, read, reacted] = await minh!.hear();
  assert.equal(saved![1]._id, messageId);
  assert.deepEqual(read, ['readMessage', { conversationCode: code, userId: partner, messageId }]);
  assert.deepEqual(reacted![1].emoticonReacted, [{ emoticonId: 'LOVE' }]);
  // The first event here is the reading. The same reaction looks different to each person:
  // emoticonReacted holds one's own, so it is empty for linh, while the statistics count 1.
  const [, updated] = await linh!.hear();
  assert.deepEqual([updated![1].emoticonReacted, updated![1].emoticonStatistics[0].count], [[], 1]);

  assert.equal((await minh!.call('DELETE', `/message/${messageId}`)).status, 403);
  assert.equal((await linh!.call('DELETE', `/message/${messageId}`)).status, 200);
  // The refused deletion left no event, or it would come first here.
  const [[name, deleted]] = (await minh!.hear()) as [[string, any]];
  assert.deepEqual([name, deleted.messageType, deleted.message], ['messageDeleted', 'DELETED_MESSAGE', '']);

  for (const path of [
    `/message/${code}`,
    `/message/seen-user/${messageId}`,
    `/conversation/${code}/users-group`,
  ])
    assert.equal((await stranger!.call('GET', path)).code, 'OBJECT_NOT_FOUND');
  assert.deepEqual(await stranger!.hear(), []);
  for (const { socket } of [linh!, tablet!, minh!, stranger!]) socket.disconnect();
});

test('what was missed on a lost line comes by push and page; a message sent again is the same one', async () => {
  const [linh, minh] = await Promise.all([connect(main), connect(partner)]);
  await Promise.all([linh.join(code), minh.join(code)]);
  // The next startTyping of a socket cuts its line, which stands in for a lost network.
  world.obstruct('SOCKET startTyping', { drop: true });
  minh.socket.emit('startTyping', {}, code);
  await once(minh.socket, 'disconnect');

  pushes.length = 0;
  // The repeated hash plays a client that got no confirmation and sends again. It is confirmed a
  // third time but with the id of the first, and it causes no third push.
  for (const hash of ['second', 'third', 'second']) linh.write(hash);
  const confirmed = (await linh.hear()).filter(([name]) => name === 'messageSaved');
  assert.deepEqual(
    confirmed.map(([, { hash }]) => hash),
    ['second', 'third', 'second'],
  );
  assert.equal(confirmed[0]![1]._id, confirmed[2]![1]._id);
  assert.deepEqual(
    pushes.map(({ to, notification }) => [to, notification?.body]),
    [
      [[partner], 'second'],
      [[partner], 'third'],
    ],
  );

  const back = await connect(partner);
  const { data: page } = await back.call('GET', `/message/${code}?limit=2`);
  assert.deepEqual(
    page.map(({ message }: { message: string }) => message),
    ['third', 'second'],
  );
  // The last row of a page is its oldest and serves as the cursor; the next page starts strictly
  // before it.
  const { data: older } = await back.call('GET', `/message/${code}?limit=30&lastId=${page[1]._id}`);
  assert.ok(older.length === 30 && older[0].createdAt < page[1].createdAt);
  const unread = async () => (await back.call('GET', '/conversation/total-unread')).data.total;
  // Two messages are unread but the total is 1, so it counts conversations. Reading the newest
  // message clears both.
  assert.equal(await unread(), 1);
  back.socket.emit('readMessage', {}, page[0]._id, code, page[0].createdAt);
  // Makes sure that the reading has been handled before the total is asked for over HTTP, which is
  // a separate connection.
  await back.hear();
  assert.equal(await unread(), 0);
  for (const { socket } of [linh, back]) socket.disconnect();
});

test('a block closes a conversation at once, and no kind but what people write gets in', async () => {
  const [linh, minh] = await Promise.all([connect(main), connect(partner)]);
  await Promise.all([linh.join(code), minh.join(code)]);
  await Promise.all([linh.hear(), minh.hear()]);
  await ask(`mutation { blockUser(id: ${main}) }`, minh.token);
  // Each side gets the block from its own point of view, under the same conversation code.
  assert.deepEqual((await linh.hear()).at(-1)?.[1], { conversationCode: code, blockStatus: 'IS_BLOCKED' });
  assert.deepEqual((await minh.hear()).at(-1)?.[1], { conversationCode: code, blockStatus: 'TO_BLOCK' });
  linh.write('unwanted');
  await ask(`mutation { unblockUser(id: ${main}) }`, minh.token);
  // Three messages that must not arrive: one of a kind that people do not write, one into another
  // conversation, one with a picture from a foreign address. The plain one after them proves that
  // the way is open again.
  linh.write('forged', { messageType: 'NOTIFICATION_MESSAGES_LEAVE_COVERSATION' });
  linh.write('elsewhere', { conversationCode: `system-${main}` });
  linh.write('picture', { attachments: [{ url: 'https://example.com/media-store/bay-dawn.jpg' }] });
  linh.write('welcome');
  // Waits until the server has taken in what linh wrote. Asking minh at once could give an empty
  // list too early and hide a message that got through.
  await linh.hear();
  const written = (await minh.hear()).filter(([name]) => name === 'messageSaved');
  assert.deepEqual(
    written.map(([, { hash }]) => hash),
    ['welcome'],
  );
  for (const { socket } of [linh, minh]) socket.disconnect();
});

test('only a good token opens a socket, and signing out silences it', async () => {
  // Signed before the expiry below. The later connect(main) signs in afresh and is not affected.
  const { accessToken } = world.signIn(main);
  world.expireTokens();
  await assert.rejects(connect(main, accessToken), { message: 'EXPIRED_ACCESS_TOKEN' });
  await assert.rejects(connect(main, ''), { message: 'INVALID_TOKEN' });

  const linh = await connect(main);
  await linh.join(code);
  // The part before the first dot is the key of the session. Deleting it here tells the socket
  // nothing, so the next message has to find out that the session is gone.
  world.sessions.delete(linh.token.split('.')[0]!);
  sendMessage(world, { conversationCode: code, userId: partner, message: 'Ai đó?' });
  await assert.rejects(linh.hear(), { message: 'socket has been disconnected' });
  // Read directly, because the failed hear never got to empty the array.
  assert.deepEqual(linh.heard, []);
});

test('a group is led by its admin, and those who leave it hear nothing more', async () => {
  const [linh, minh, dung] = await Promise.all([connect(main), connect(partner), connect(4)]);
  const { data: group } = await linh.call('POST', '/conversation/group', {
    conversationType: 'GROUP',
    targetUserId: [partner, 4],
  });
  const { conversationCode } = group;
  await Promise.all([minh.join(conversationCode), dung.join(conversationCode)]);
  await minh.hear();
  const remove = (by: typeof linh, userId: number) =>
    by.call('POST', '/conversation/member/remove', { conversationCode, userId });
  // Tried while user 4 is still a member, so the refusal is about who asks. It leaves no trace in
  // what minh is told below.
  assert.equal((await remove(minh, 4)).status, 403);
  assert.equal((await remove(linh, 4)).status, 200);
  await linh.call('POST', '/conversation/rename', { conversationCode, newName: 'Ba người bạn' });
  const told = await minh.hear();
  assert.deepEqual(names(told), ['participantRemoved', 'conversationRenamed']);
  assert.deepEqual(told[0]![1].data.users[0].id, 4);
  assert.equal(told[1]![1].data.newConversationName, 'Ba người bạn');
  // The removed member hears of the removal but not of the renaming after it, although that socket
  // had joined the room.
  assert.equal(names(await dung.hear()).at(-1), 'participantRemoved');
  assert.equal((await dung.call('GET', `/message/${conversationCode}`)).code, 'OBJECT_NOT_FOUND');
});

test('a deleted conversation comes back with the next message, without the old ones', async () => {
  const { accessToken } = world.signIn(main);
  const pair = `pair-${main}-4`;
  // Counts the messages on the first page that the given user sees, by default main.
  const count = async (userToken = accessToken) =>
    (await send('GET', `/messages/message/${pair}`, undefined, userToken)).data.length;
  const isListed = async () => {
    const { data } = await send('GET', '/messages/conversation', undefined, accessToken);
    return data.some(({ conversationCode }: { conversationCode: string }) => conversationCode === pair);
  };
  // Deletes for main alone; the last check finds the old messages still there for user 4.
  await send('DELETE', `/messages/conversation/${pair}`, { isDeleteBothSide: false }, accessToken);
  assert.deepEqual([await count(), await isListed()], [0, false]);
  sendMessage(world, { conversationCode: pair, userId: 4, message: 'Alo?' });
  assert.deepEqual([await count(), await isListed()], [1, true]);
  assert.ok((await count(world.signIn(4).accessToken)) > 1);
});
