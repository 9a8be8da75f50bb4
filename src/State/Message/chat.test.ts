/*
 * Plays conversations between phones that share one simulated service, and checks what each
 * phone's store shows as well as what the service holds. Actions go in through a phone's chat
 * object or its ask method, and results are read back through selectors. Since delivery is
 * asynchronous, tests poll with until; a plain expect right after a call checks what the store
 * shows before any answer has come. Lost lines, refusals and slow answers are set up with
 * world.obstruct under the name of a request, and an empty obstacle ends the effect. The waiting
 * times of the message service are shortened for the whole run.
 */
import { BlockActions } from '../Block';
import { ProfileActions } from '../Profile';
import { inWorld, type Phone } from '../testWorld';
import { until } from '../until';
import { formatMessage, MessageActions as A, MessageSelectors as S } from '.';

/**
 * The tests open this conversation without creating it, so these ids must give a code that the
 * world already holds, here pair-1-2.
 */
const [LINH, MINH] = [1, 2];
const PAIR = `pair-${LINH}-${MINH}`;
/**
 * Jest moves jest.mock above the other statements and lets its factory refer to outer variables
 * only if their names begin with "mock", so the prefix has to stay.
 */
let mockResendAfter = 500;
jest.mock('./service/times', () => ({
  RECONNECT_AFTER: 200,
  REJOIN_AFTER: 500,
  CHECK_AFTER: 500,
  // A getter reads the variable at each use. A plain property would be fixed when the factory
  // runs, so a test could no longer change the delay, and the variable might not even be
  // initialised by then.
  get RESEND_AFTER() {
    return mockResendAfter;
  },
}));

/**
 * A fixed wait for places where until has no condition to watch, for instance while a late answer
 * arrives that must change nothing.
 */
const pause = (duration: number) => new Promise<void>((resolve) => void setTimeout(resolve, duration));

const messagesOf = (phone: Phone) => phone.read(S.selectMessages(PAIR));
/**
 * Messages come newest first, so after "một", "hai" and "ba" a count of 3 gives "ba …", "hai …",
 * "một …", each followed by its status.
 */
const textsOf = (phone: Phone, count: number) =>
  messagesOf(phone)
    .slice(0, count)
    .map(({ message, status }) => `${message} ${status}`);
/**
 * Finds a message only while it has its text. One that was taken back stays in the list without
 * text, so undefined here does not mean that the entry is gone.
 */
const find = (phone: Phone, text: string) => messagesOf(phone).find(({ message }) => message === text);

const write = (phone: Phone, message: string, more: object = {}) => {
  // The author is read from the store at the moment of writing, so the phone must be signed in,
  // and after a change of account the same phone writes as the new user.
  const userId = phone.read(({ profile }) => profile.currentUserId)!;
  phone.chat.addMessage({
    conversationCode: PAIR,
    userId,
    messageType: 'SIMPLE_MESSAGES',
    message,
    ...more,
  });
};

/** Signs in and opens the conversation. */
const enter = async (phone: Phone) => {
  // Neither of the two socket calls is awaited. When this function resolves, the list and the
  // first page are loaded, but the phone may not be in the room yet; tests that need live delivery
  // wait for the room themselves.
  phone.chat.initSocket();
  phone.chat.subscribeConversation(PAIR);
  await phone.ask(A.getConversationsRequest({}));
  await phone.ask(A.getMessagesRequest({ conversationCode: PAIR }));
};

test(
  'two people write, read, react and take back, lose the line and come back: both hold the same messages, each once',
  inWorld(async ({ world }, open) => {
    const [linh, minh] = [await open(LINH), await open(MINH)];
    await Promise.all([enter(linh), enter(minh)]);
    // The size belongs to the condition: every is true for an empty set, so without it the wait
    // would end before anyone has connected.
    await until(() => [...world.sockets].every(({ rooms }) => rooms.has(PAIR)) && world.sockets.size === 2);

    write(linh, 'Đi Huế không?');
    // Read in the same tick as the write, which shows that a message is in the list before the
    // service has heard of it.
    expect(textsOf(linh, 1)).toEqual(['Đi Huế không? IN_QUEUE']);
    await until(() => find(minh, 'Đi Huế không?')?.status === 'RECEIVED');
    await until(() => find(linh, 'Đi Huế không?')?.status === 'RECEIVED');

    const { id: messageId, createdAt: lastMessageTime } = find(minh, 'Đi Huế không?')!;
    minh.chat.readMessage({ user: { id: MINH }, messageId, conversationCode: PAIR, lastMessageTime });
    minh.chat.startTyping({ user: { id: MINH }, conversationCode: PAIR });
    await minh.ask(A.reactMessageRequest({ messageId, emoticonId: 'LOVE' }));
    // The reaction goes out after the reading and the typing, so its arrival serves as the sign
    // that those two can be checked without waits of their own.
    await until(() => find(linh, 'Đi Huế không?')!.emoticonStatistics.length === 1);
    // The statistics are shared, but reacted belongs to the phone's own user: after Minh's LOVE it
    // is true for Minh and false for Linh.
    expect(find(linh, 'Đi Huế không?')).toMatchObject({ readUserIds: [MINH], reacted: false });
    expect(find(minh, 'Đi Huế không?')).toMatchObject({ reacted: true });
    expect(linh.read(S.selectTypingUsers(PAIR))).toMatchObject([{ id: MINH }]);

    // The line breaks, and the service refuses the token that has run out meanwhile.
    world.obstruct('SOCKET connect', { drop: true, times: Infinity });
    // Closing the transport beneath the socket looks like a lost line to the client, which then
    // tries to reconnect. A disconnect by the server would count as deliberate, and Socket.IO
    // clients do not come back from that by themselves.
    for (const socket of world.sockets) if (socket.data.userId === LINH) socket.conn.close();
    await until(() => world.sockets.size === 1);
    for (const text of ['một', 'hai', 'ba']) write(linh, text);
    write(minh, 'Mai nhé');
    // Without a line the messages do not stay in the queue but fail. They go out later all the
    // same, as the wait for "ba" on Minh's phone shows.
    await until(() => textsOf(linh, 3).join() === 'ba FAILURE,hai FAILURE,một FAILURE');
    world.expireTokens();
    // The empty obstacle replaces the one that dropped each attempt to connect. The tokens have
    // run out before this, so the first attempt that gets through still carries an old one.
    world.obstruct('SOCKET connect', {});
    await until(() => !!find(minh, 'ba') && !!find(linh, 'Mai nhé'));
    await linh.ask(A.deleteMessageRequest({ conversationCode: PAIR, messageId: find(linh, 'hai')!.id }));
    // Taking back removes the text and keeps the place, which is why the list below has undefined
    // between "ba" and "một".
    await until(() => !find(minh, 'hai'));

    // Of what lies below that page only a line that was never lost can tell.
    const shown = (phone: Phone) =>
      messagesOf(phone)
        .slice(0, 30)
        .map(({ id, message, messageType, createdAt }) => ({
          id,
          message,
          messageType,
          createdAt,
        }));
    // Only fields that must agree on both phones are compared. Others differ rightly, such as
    // reacted, which depends on who is looking.
    await until(() => JSON.stringify(shown(linh)) === JSON.stringify(shown(minh)));
    // The order is that of the service: "Mai nhé" reached it while Linh had no line, so it stands
    // below "một", "hai" and "ba", although Linh had written those first.
    expect(
      messagesOf(linh)
        .slice(0, 5)
        .map(({ message }) => message),
    ).toEqual(['ba', undefined, 'một', 'Mai nhé', 'Đi Huế không?']);
    const { length } = messagesOf(linh);
    await Promise.all(
      [linh, minh].map((phone) => phone.ask(A.getMessagesRequest({ conversationCode: PAIR }))),
    );
    // Loading the first page again has to merge by id; appending it would make the list longer and
    // repeat messages.
    expect(messagesOf(linh)).toHaveLength(length);
    expect(new Set(messagesOf(linh).map(({ id }) => id)).size).toBe(length);
    // "ba" was marked as failed and then sent again, yet the service must hold a single copy of
    // it.
    expect([...world.messages.values()].filter(({ message }) => message === 'ba')).toHaveLength(1);
  }),
);

test(
  'what was written while there was no line comes, although the first question for it is lost',
  inWorld(async ({ world }, open) => {
    const [linh, minh] = [await open(LINH), await open(MINH)];
    await Promise.all([enter(linh), enter(minh)]);
    await until(() => [...world.sockets].every(({ rooms }) => rooms.has(PAIR)) && world.sockets.size === 2);
    world.obstruct('SOCKET connect', { drop: true, times: Infinity });
    for (const socket of world.sockets) if (socket.data.userId === LINH) socket.conn.close();
    await until(() => world.sockets.size === 1);
    write(minh, 'Mai nhé');
    // Makes sure that the service took the message while Linh was away; otherwise it could simply
    // arrive over the new line.
    await until(() => find(minh, 'Mai nhé')?.status === 'SENT');
    const request = `GET /messages/message/${PAIR}`;
    world.obstruct(request, { drop: true });
    world.obstruct('SOCKET connect', {});
    // Once the obstacle no longer waits, the first question has met it and is lost. A message
    // found after that must come from a later question.
    await until(() => !world.obstacles.isWaiting(request));
    await until(() => !!find(linh, 'Mai nhé'));
    expect(find(linh, 'Mai nhé')).toBeDefined();
  }),
);

// The number is the delay before unanswered messages are sent again. With 3000 the new line is
// there long before, so "ba" goes out first; with 300 "ba" is still queued when their turn comes.
// The function from inWorld is called at once because the outer arrow receives the row's values.
test.each([
  ['goes out before they are sent again', 3000],
  ['waits in the queue when their turn comes', 300],
])('what went into a dead line stands before what is written on the next one, which %s', (_name, resend) =>
  inWorld(async ({ world }, open) => {
    // Has to be set before the phones open, so that the value applies from their first message on.
    mockResendAfter = resend;
    const [linh, minh] = [await open(LINH), await open(MINH)];
    await Promise.all([enter(linh), enter(minh)]);
    await until(() => [...world.sockets].every(({ rooms }) => rooms.has(PAIR)) && world.sockets.size === 2);
    // The service loses these messages without an error.
    world.obstruct('SOCKET addMessage', { answer: undefined, times: Infinity });
    for (const text of ['một', 'hai']) write(linh, text);
    await until(() => textsOf(linh, 2).join() === 'hai SENDING,một SENDING');
    const [dead] = [...world.sockets].filter(({ data }) => data.userId === LINH);
    dead!.conn.close();
    // Two sockets without the dead one mean that Linh already has a new line, so "ba" is written
    // on that line and not on the old one.
    await until(() => !world.sockets.has(dead!) && world.sockets.size === 2);
    world.obstruct('SOCKET addMessage', {});
    write(linh, 'ba');
    await until(() => !!find(minh, 'một') && !!find(minh, 'hai') && !!find(minh, 'ba'));
    // Both phones must show the order of writing, even where "ba" reached the service before the
    // other two. The split drops the status, which may differ between phones; it works because
    // each text is a single word.
    for (const phone of [linh, minh])
      expect(textsOf(phone, 3).map((text) => text.split(' ')[0])).toEqual(['ba', 'hai', 'một']);
    mockResendAfter = 500;
  })(),
);

test(
  'a message that gets no answer has failed, although its conversation is not open',
  inWorld(async ({ world }, open) => {
    const linh = await open(LINH);
    linh.chat.initSocket();
    // Linh connects but neither loads nor joins the conversation, so the failure cannot depend on
    // an open chat screen.
    await until(() => world.sockets.size === 1);
    world.obstruct('SOCKET addMessage', { answer: undefined, times: Infinity });
    write(linh, 'Có ai nghe không?');
    await until(() => find(linh, 'Có ai nghe không?')?.status === 'SENDING');
    // Keeps the real function. The replacement below calls it, and calling Date.now there would
    // lead back into the replacement without end.
    const { now } = Date;
    // Moves the clock ahead by 61 seconds instead of waiting that long. Timers still run in real
    // time, so the periodic check comes round soon and finds the message too old.
    const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 61_000);
    await until(() => find(linh, 'Có ai nghe không?')?.status !== 'SENDING');
    clock.mockRestore();
    expect(find(linh, 'Có ai nghe không?')?.status).toBe('FAILURE');
  }),
);

test(
  'what was on its way when the app ended has failed, also while there is no line',
  inWorld(async ({ world }, open) => {
    world.obstruct('SOCKET connect', { drop: true, times: Infinity });
    const linh = await open(LINH);
    const targetMessage = {
      ...formatMessage(),
      id: 'hash',
      hash: 'hash',
      conversationCode: PAIR,
      message: 'Tới chưa?',
      createdAt: '2026-01-01T00:00:00.000Z',
      status: 'SENDING' as const,
    };
    // The message must be in the store before initSocket runs, as if an earlier run of the app had
    // left it there while sending.
    linh.dispatch(A.updateOrSaveMessage({ targetMessage }));
    linh.chat.initSocket();
    await until(() => find(linh, 'Tới chưa?')?.status !== 'SENDING');
    expect(find(linh, 'Tới chưa?')?.status).toBe('FAILURE');
  }),
);

test(
  'the list has what was written while there was no line, although no push message told of it',
  inWorld(async ({ world }, open) => {
    const [linh, minh] = [await open(LINH), await open(MINH)];
    minh.chat.initSocket();
    await enter(linh);
    // Having left the room, Linh no longer has the conversation open, so the next message has to
    // count as unread.
    linh.chat.unSubscribeConversation(PAIR);
    await until(() => world.sockets.size === 2);
    const unread = () => linh.read(S.selectConversation(PAIR))?.totalUnread;
    expect(unread()).toBe(0);
    world.obstruct('SOCKET connect', { drop: true, times: Infinity });
    for (const socket of world.sockets) if (socket.data.userId === LINH) socket.conn.close();
    write(minh, 'Mai đi Huế nhé');
    // A Map keeps the order of insertion, so the last value is the newest message. Waiting for it
    // proves that the service had it before Linh's line returns.
    await until(() => [...world.messages.values()].at(-1)?.message === 'Mai đi Huế nhé');
    world.obstruct('SOCKET connect', {});
    await until(() => unread() === 1);
    expect(linh.read(S.selectLastMessageText(PAIR))).toBe('Mai đi Huế nhé');

    // The app was opened without a line.
    const late = await open(LINH);
    // Only one attempt is dropped, so the next one opens the line. This phone never asks for the
    // list itself; the list has to come once there is a line.
    world.obstruct('SOCKET connect', { drop: true });
    late.chat.initSocket();
    await until(() => late.read(S.selectConversation(PAIR))?.totalUnread === 1);
  }),
);

test(
  'the list of a second phone has what was read on the first',
  inWorld(async ({ world }, open) => {
    const [linh, second, minh] = [await open(LINH), await open(LINH), await open(MINH)];
    // The second phone belongs to Linh as well. It has a line and the list, but never opens the
    // conversation.
    for (const phone of [second, minh]) phone.chat.initSocket();
    await Promise.all([enter(linh), second.ask(A.getConversationsRequest({}))]);
    await until(() => world.sockets.size === 3);
    write(minh, 'Mai đi Huế nhé');
    await until(() => !!find(linh, 'Mai đi Huế nhé'));
    const { id: messageId } = find(linh, 'Mai đi Huế nhé')!;
    linh.chat.readMessage({ user: { id: LINH }, messageId, conversationCode: PAIR });
    const shown = () => second.read(S.selectLastMessageText(PAIR));
    // The text is awaited first because a count of 0 could also be the state before the message
    // came, and would prove nothing alone.
    await until(() => shown() === 'Mai đi Huế nhé');
    expect(second.read(S.selectConversation(PAIR))?.totalUnread).toBe(0);
  }),
);

test(
  'whoever is blocked no longer sees that the other one is there, until the block ends',
  inWorld(async ({ world }, open) => {
    const [linh, minh] = [await open(LINH), await open(MINH)];
    for (const phone of [linh, minh]) phone.chat.initSocket();
    await until(() => world.online.has(MINH) && world.sockets.size === 2);
    await linh.ask(A.getConversationsRequest({}));
    const seesMinh = () => linh.read(S.selectConversation(PAIR))?.isOnline;
    expect(seesMinh()).toBe(true);
    await minh.ask(BlockActions.blockUserRequest({ targetUserId: LINH }));
    // Minh stays connected throughout. Only what Linh is shown changes, and it has to change
    // without Linh loading the list again.
    await until(() => !seesMinh());
    await minh.ask(BlockActions.blockUserRequest({ targetUserId: LINH, useUnblockAPI: true }));
    await until(() => !!seesMinh());
    expect(linh.read(S.selectBlockStatus(PAIR))).toBe(0);
  }),
);

test(
  'a service that refuses every token is asked again after a while each time, and not without end',
  inWorld(async ({ world }, open) => {
    const linh = await open(LINH);
    world.obstruct('SOCKET connect', { refuse: 'INVALID_TOKEN', times: Infinity });
    // The spy has no implementation of its own, so calls still reach the obstacles and the
    // refusals stay in force while they are counted.
    const meet = jest.spyOn(world.obstacles, 'meet');
    const countAttempts = () => meet.mock.calls.filter(([name]) => name === 'SOCKET connect').length;
    const start = Date.now();
    linh.chat.initSocket();
    // The second one comes at once, with a new token.
    await until(() => countAttempts() >= 8);
    // After the immediate second attempt, six more make eight. With 200 ms before each of them
    // that is about 1200 ms, whereas attempts without a pause would be through far sooner.
    expect(Date.now() - start).toBeGreaterThan(1000);
    world.obstruct('SOCKET connect', {});
    await until(() => world.sockets.size === 1);
  }),
);

test(
  'a room is joined although the service was not listening yet when the line was new',
  inWorld(async ({ world }, open) => {
    const linh = await open(LINH);
    const isInRoom = () => [...world.sockets].some(({ rooms }) => rooms.has(PAIR));
    // For 300 ms the service is connected but hears nothing, so a join sent at once is lost and
    // has to be repeated.
    world.obstruct('SOCKET listen', { delay: 300 });
    await enter(linh);
    await until(isInRoom);
    expect(isInRoom()).toBe(true);
  }),
);

test(
  'a message tells who has written it and in which language, and names only what it has',
  inWorld(async ({ world }, open) => {
    const linh = await open(LINH);
    await enter(linh);
    await until(() => world.sockets.size === 1);
    const heard: Record<string, unknown>[] = [];
    // Listens on the service's end of the line to see exactly what the phone sends. The listener
    // has to be in place before the message is written.
    for (const socket of world.sockets)
      socket.onAny((name, message) => name === 'addMessage' && heard.push(message));
    write(linh, 'xin chào', { userName: 'Linh', locale: 'vi' });
    await until(() => heard.length === 1);
    expect(heard[0]).toMatchObject({ userName: 'Linh', locale: 'vi', message: 'xin chào' });
    // The key itself must be missing. The check by toMatchObject above would not notice an extra
    // field.
    expect(heard[0]).not.toHaveProperty('attachments');
  }),
);

test(
  'pictures go out in their turn; nothing is sent that was refused, deleted or left behind by a log-out',
  inWorld(async ({ world }, open) => {
    const [linh, minh] = [await open(LINH), await open(MINH)];
    await Promise.all([enter(linh), enter(minh)]);
    // As a browser's library gives it: at an address of the web, but not yet on the server.
    const url = 'https://library.test/bay.jpg';
    // The picture already has a web address, so the presence of a url cannot be taken as a sign
    // that it was uploaded.
    const attachments = [
      { uri: 'file:///bay.jpg', url, resourceType: 'IMAGE', width: 30, mediaQuality: 'HD' },
    ];
    const picture = { messageType: 'ATTACH_FILE_MESSAGE', attachments };
    const upload = 'POST /media-contents/upload/message';
    // Leaves out the messages the world began with. The constant before is declared below, which
    // works because the function is first called after that line.
    const sent = () => [...world.messages.values()].slice(before).map(({ message }) => message);
    const before = world.messages.size;

    world.obstruct(upload, { delay: 300 });
    write(linh, 'ảnh', picture);
    write(linh, 'xóa');
    write(linh, 'sau ảnh');
    // "xóa" is deleted while it waits behind the slow upload, so it must drop out of the queue
    // without holding up "sau ảnh".
    await linh.ask(
      A.deleteMessageRequest({
        conversationCode: PAIR,
        messageId: find(linh, 'xóa')!.id,
        isDeleteLocal: true,
      }),
    );
    await until(() => find(linh, 'sau ảnh')?.status === 'RECEIVED');
    expect(sent()).toEqual(['ảnh', 'sau ảnh']);
    // After the upload the sender's own copy points to the service too, and keeps the width that
    // was given locally.
    expect(find(linh, 'ảnh')!.attachments).toMatchObject([
      { width: 30, url: expect.stringContaining(world.address) },
    ]);
    expect(find(minh, 'ảnh')!.attachments).toMatchObject([{ mediaQuality: 'HD' }]);
    expect(linh.read(S.selectImages(PAIR))).toEqual([]);

    // Put straight into the service's data, so the service refuses the message without Linh having
    // blocked or been told of anything through the app.
    const block = world.blocks.add({ userId: MINH, blockedId: LINH, createdAt: '' });
    write(linh, 'chặn');
    await until(() => find(linh, 'chặn')?.status === 'FAILURE');
    // With the block gone the service would accept "chặn", so its absence from the final list
    // shows that a refused message is not sent again.
    world.blocks.delete(block.id);

    world.obstruct(upload, { delay: 1000 });
    write(linh, 'muộn', picture);
    write(linh, 'muộn hơn');
    // The upload takes 1000 ms, so the log-out falls while "muộn" is still uploading and "muộn
    // hơn" waits behind it.
    await pause(900);
    linh.dispatch(ProfileActions.logout());
    linh.chat.clearSocket();
    // Another account signs in on the same phone: from here on the variable linh stands for a
    // phone that is used by Minh.
    const { accessToken: token, ...session } = world.signIn(MINH);
    linh.dispatch(ProfileActions.login({ token, ...session }));
    await enter(linh);
    write(linh, 'người khác');
    await until(() => find(linh, 'người khác')?.status === 'SENT');
    // Neither message of the former user may go out under the new session, and the store must not
    // keep the former user's failed one either.
    expect(sent()).toEqual(['ảnh', 'sau ảnh', 'người khác']);
    expect(find(linh, 'chặn')).toBeUndefined();
  }),
);

test(
  'a reaction shows at once, and goes back when it is refused',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    await phone.ask(A.getMessagesRequest({ conversationCode: PAIR }));
    // Takes a message without any reaction, so that LOVE counts exactly 1 and a refusal has to
    // lead back to an empty list.
    const { id: messageId } = messagesOf(phone).find(
      ({ userId, emoticons }) => userId === MINH && !emoticons.length,
    )!;
    const shown = () => {
      const { reacted, emoticonStatistics } = messagesOf(phone).find(({ id }) => id === messageId)!;
      return [reacted, ...emoticonStatistics.map(({ emoticonId, count }) => `${emoticonId} ${count}`)];
    };
    world.obstruct('PATCH /messages/message/emoticon', { refuse: 'OUT_OF_ORDER' });
    const refused = phone.ask(A.reactMessageRequest({ messageId, emoticonId: 'LOVE' }));
    // Checked before the request is awaited, so this is the phone's own guess and not the answer
    // of the service.
    expect(shown()).toEqual([true, 'LOVE 1']);
    await expect(refused).rejects.toThrow('OUT_OF_ORDER');
    // Going back removes the entry altogether; "LOVE 0" would not pass.
    expect(shown()).toEqual([false]);
    await phone.ask(A.reactMessageRequest({ messageId, emoticonId: 'WOW' }));
    expect(shown()).toEqual([true, 'WOW 1']);
  }),
);

test(
  'the list grows by pages, a reload leaves them there, and a search has a list of its own',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const listed = () => phone.read(S.selectConversations).length;
    const found = () =>
      phone.read(S.selectFoundConversations).map(({ conversationName }) => conversationName);
    const request = 'GET /messages/conversation';
    // Counts conversations with something unread, not messages: one with five unread messages adds
    // 1.
    const unread = world.conversations.where(({ unread: counts }) => !!counts[LINH]).length;

    await phone.ask(A.getConversationsRequest({}));
    expect(listed()).toBe(50);
    await until(() => phone.read(S.selectUnreadTotal) === unread);
    // The time of the last listed conversation is the cursor from which the next page starts.
    const lastTs = phone.read(S.selectConversations).at(-1)!.updatedAt;
    await phone.ask(A.getConversationsRequest({ lastTs }));
    const all = world.conversations.where(({ memberIds }) => memberIds.includes(LINH)).length;
    expect(listed()).toBe(all);
    await phone.ask(A.getConversationsRequest({}));
    // Reloading the first page merges its 50 entries into the list and keeps the older ones
    // already loaded.
    expect(listed()).toBe(all);

    world.obstruct(request, { delay: 300 });
    // The search for "a" is answered after the newer one. Its late result must not replace what
    // was found for the newer keyword.
    const older = phone.ask(A.getConversationsRequest({ keyword: 'a' }));
    await phone.ask(A.getConversationsRequest({ keyword: 'săn mây' }));
    await older;
    await pause(300);
    expect(found()).toEqual(['Săn mây miền Bắc ☁️']);
    world.obstruct(request, { refuse: 'OUT_OF_ORDER' });
    await expect(phone.ask(A.getConversationsRequest({ keyword: 'săn mây' }))).rejects.toThrow(
      'OUT_OF_ORDER',
    );
    // A refused search ends the loading state and leaves both lists as they were: one found, all
    // listed.
    expect([phone.read(S.selectLoadingConversations), found().length, listed()]).toEqual([false, 1, all]);

    // Unlike a plain reload, isRefresh drops the further pages, so the list is back to its first
    // 50.
    await phone.ask(A.getConversationsRequest({ isRefresh: true }));
    expect(listed()).toBe(50);
  }),
);

test(
  'a group is made, named, muted, led and left',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const code = (await phone.ask(A.createConversationRequest({ targetUserIds: [MINH, 4] }))) as string;
    const group = () => phone.read(S.selectConversation(code))!;
    const member = (userId: number) => ({ conversationCode: code, userId, userName: '' });
    // Each request replaces the stored members, so a search leaves only its matches until the next
    // request without q.
    const membersOf = async (q = '') => {
      await phone.ask(A.getMessageMembersRequest({ conversationCode: code, q }));
      return phone.read(S.selectMembers(code)).map(({ id }) => id);
    };
    expect(group()).toMatchObject({ isAvailable: true, isAdmin: true });
    // Compares identity: the selector has to return the same object while nothing changes, or
    // components reading it would render again without need.
    expect(group()).toBe(group());

    await phone.ask(
      A.renameConversationRequest({ conversationCode: code, newName: 'Ba người', userName: '' }),
    );
    await phone.ask(A.addMemberRequest({ conversationCode: code, userIds: [5], userNames: [] }));
    await phone.ask(
      A.uploadGroupAvatarRequest({
        conversationCode: code,
        media: { uri: 'file:///a.jpg', resourceType: 'IMAGE' },
      }),
    );
    expect(group()).toMatchObject({
      conversationName: 'Ba người',
      conversationAvatarTiny: expect.any(String),
    });
    expect(await membersOf()).toEqual([LINH, MINH, 4, 5]);
    expect(await membersOf(world.accounts.need(MINH).name!)).toEqual([MINH]);
    await phone.ask(A.removeMemberFromGroupRequest(member(4)));
    expect(await membersOf()).toEqual([LINH, MINH, 5]);

    const mute = (receiveNotification: boolean) =>
      phone.ask(A.changeNotifyStatusRequest({ conversationCode: code, receiveNotification }));
    world.obstruct(`POST /messages/conversation/${code}/notification`, { refuse: 'OUT_OF_ORDER' });
    const refused = mute(false);
    // The switch shows before the service answers and returns to true when the request is refused.
    expect(group().receiveNotification).toBe(false);
    await expect(refused).rejects.toThrow('OUT_OF_ORDER');
    expect(group().receiveNotification).toBe(true);

    await phone.ask(A.changeGroupAdminRequest(member(MINH)));
    expect(phone.read(S.selectIsGroupAdmin(code))).toBe(false);
    await expect(phone.ask(A.removeMemberFromGroupRequest(member(5)))).rejects.toThrow('PERMISSION_DENIED');
    // Leaving is the same request with one's own id. It works although Linh is no longer the
    // admin, while removing someone else was refused just above.
    await phone.ask(A.removeMemberFromGroupRequest(member(LINH)));
    expect(phone.read(S.selectConversation(code))).toBeUndefined();
  }),
);

test(
  'what another member does with a group shows at once, and what was read is not counted again',
  inWorld(async ({ world }, open) => {
    const [linh, minh] = [await open(LINH), await open(MINH)];
    const conversationCode = (await minh.ask(
      A.createConversationRequest({ targetUserIds: [LINH, 4] }),
    )) as string;
    const group = () => linh.read(S.selectConversation(conversationCode));
    await linh.ask(A.getConversationsRequest({}));
    const unread = linh.read(S.selectUnreadTotal);
    // The line is slow to open: each of these would begin one more.
    world.obstruct('SOCKET connect', { delay: 200, times: 9 });
    // Nine calls 40 ms apart take about 360 ms and the line needs 200 ms to open, so some calls
    // come before it is open and some after. All of them must share one socket.
    for (let count = 0; count < 9; count += 1) {
      linh.chat.subscribeConversation(conversationCode);
      await pause(40);
    }
    await until(() => [...world.sockets].some(({ rooms }) => rooms.has(conversationCode)));
    expect(world.sockets.size).toBe(1);

    const media = { uri: 'file:///a.jpg', resourceType: 'IMAGE' as const };
    await minh.ask(A.uploadGroupAvatarRequest({ conversationCode, media }));
    await until(() => !!group()?.conversationAvatarTiny);
    await minh.ask(A.addMemberRequest({ conversationCode, userIds: [5], userNames: [] }));
    await until(() => !!group()?.members?.find(({ id }) => id === 5)?.avatar.urlTiny);

    // The total rises by 1 although several things happened in the group, because it counts
    // conversations.
    await until(() => linh.read(S.selectUnreadTotal) === unread + 1);
    const { id: messageId } = linh.read(S.selectMessages(conversationCode))[0]!;
    linh.chat.readMessage({ user: { id: LINH }, messageId, conversationCode });
    await until(() => linh.read(S.selectUnreadTotal) === unread && group()?.totalUnread === 0);

    const out = { conversationCode, userId: LINH, userName: '' };
    await minh.ask(A.removeMemberFromGroupRequest(out));
    await until(() => !group());
  }),
);

test(
  'old messages, media and readers come page by page',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const conversationCode = 'group-reunion';
    const ask = (more: object) => phone.ask(A.getMessagesRequest({ conversationCode, ...more }));
    const all = [...world.messages.values()].filter((one) => one.conversationCode === conversationCode);
    // The world keeps the oldest first and the phone shows the newest first, so the ids are
    // reversed to make slices comparable.
    const ids = all.map(({ _id }) => _id).toReversed();
    const shown = () => phone.read(S.selectMessages(conversationCode)).map(({ id }) => id);

    // Not awaited, so that the next page, which starts after the 30th message, is requested while
    // this one is still loading.
    const firstPage = ask({});
    // Asked for while the first one is on its way, this waits for its turn.
    await ask({ lastId: ids[29] });
    await firstPage;
    expect(shown()).toEqual(ids.slice(0, 60));
    // Loads back to the given message and includes it: index 80 makes 81 messages.
    await ask({ toId: ids[80] });
    expect(shown()).toEqual(ids.slice(0, 81));

    // What is taken back far up leaves no gap before it.
    phone.dispatch(A.noteReadingBack({ conversationCode, isReadingBack: true }));
    phone.chat.initSocket();
    phone.chat.subscribeConversation(conversationCode);
    await until(() => [...world.sockets].some(({ rooms }) => rooms.has(conversationCode)));
    // The oldest message that is not Linh's lies beyond the 81 loaded ones, while the author's
    // latest lies among them.
    const farBack = all.find(({ userId }) => userId !== LINH)!;
    const author = await open(farBack.userId);
    const near = all.findLast(({ userId }) => userId === farBack.userId)!;
    for (const { _id: messageId } of [farBack, near])
      await author.ask(A.deleteMessageRequest({ conversationCode, messageId }));
    // The far message is taken back first, so once the near one shows as deleted, the news of the
    // far one should have come too.
    await until(() =>
      phone
        .read(S.selectMessages(conversationCode))
        .some(({ id, messageType }) => id === near._id && messageType === 'DELETED_MESSAGE'),
    );
    // The far message must not be added, since that would leave a gap after the 81st. The near one
    // keeps its place.
    expect(shown()).toEqual(ids.slice(0, 81));

    await phone.ask(A.getImageStoreRequest({ conversationCode }));
    const images = () => phone.read(S.selectImages(conversationCode)).map(({ id }) => id);
    const first = images();
    // The same pictures were sent again and again.
    expect(new Set(first).size).toBeGreaterThan(40);
    // The first word of an image's id is the time that serves as cursor for the next page.
    await phone.ask(A.getImageStoreRequest({ conversationCode, lastTs: first.at(-1)!.split(' ')[0] }));
    expect(images()).toEqual(first);

    // Takes the message with the most readers. toSorted returns a copy, so the order of all is
    // kept.
    const read = all.toSorted((one, other) => other.readerIds.length - one.readerIds.length)[0]!;
    await phone.ask(A.getMessageReadersRequest({ messageId: read._id }));
    expect(phone.read(S.selectMessageReaderTotal(read._id))).toBe(read.readerIds.length);
  }),
);
