import { StartupActions } from '../Startup';
import { inWorld, type Phone } from '../testWorld';
import { until } from '../until';
import { MessageActions as A, MessageSelectors as S } from '.';

jest.mock('./service/times', () => ({
  CHECK_AFTER: 60_000,
  RECONNECT_AFTER: 200,
  REJOIN_AFTER: 500,
  RESEND_AFTER: 500,
}));

const [LINH, MINH] = [1, 2];
const PAIR = `pair-${LINH}-${MINH}`;
const GROUP = 'group-reunion';
const messagesOf = (phone: Phone, code = GROUP) => phone.read(S.selectMessages(code));
const textsOf = (phone: Phone, code = GROUP) => messagesOf(phone, code).map(({ message }) => message);
const read = (phone: Phone, more: object = {}) =>
  phone.ask(A.getMessagesRequest({ conversationCode: GROUP, ...more }));
const write = (phone: Phone, conversationCode: string, message: string) =>
  phone.chat.addMessage({ conversationCode, messageType: 'SIMPLE_MESSAGES', message });

test(
  'what was taken back while a phone was closed or without a line is not read there any more',
  inWorld(async ({ world }, open) => {
    const stored = new Map<string, string>();
    const [linh, minh] = [await open(LINH, stored), await open(MINH)];
    const all = [...world.messages.values()].filter((one) => one.conversationCode === GROUP).toReversed();
    const ids = all.map(({ _id }) => _id);
    /** A text of Minh's that stands further back than that many. */
    const byMinh = (place: number) =>
      all.slice(place).find((one) => one.userId === MINH && one.messageType === 'SIMPLE_MESSAGES')!._id;
    const takeBack = async (messageId: string) => {
      const { message } = world.messages.get(messageId)!;
      await minh.ask(A.deleteMessageRequest({ conversationCode: GROUP, messageId }));
      return message;
    };

    linh.chat.initSocket();
    linh.chat.subscribeConversation(GROUP);
    await until(() => [...world.sockets].some(({ rooms }) => rooms.has(GROUP)));
    await read(linh);
    await read(linh, { toId: ids[80] });

    // Somebody reads far back: the place stays, what was taken back goes.
    linh.dispatch(A.noteReadingBack({ conversationCode: GROUP, isReadingBack: true }));
    const breakLine = async (meanwhile: () => Promise<string>) => {
      world.obstruct('SOCKET connect', { drop: true, times: Infinity });
      for (const socket of world.sockets) socket.conn.close();
      await until(() => world.sockets.size === 0);
      const text = await meanwhile();
      expect(textsOf(linh)).toContain(text);
      world.obstruct('SOCKET connect', {});
      await until(() => !textsOf(linh).includes(text));
    };
    await breakLine(() => takeBack(byMinh(30)));
    expect(messagesOf(linh).map(({ id }) => id)).toEqual(ids.slice(0, 81));
    linh.dispatch(A.noteReadingBack({ conversationCode: GROUP, isReadingBack: false }));
    await breakLine(() => takeBack(byMinh(30)));
    expect(messagesOf(linh).map(({ id }) => id)).toEqual(ids.slice(0, 30));

    // The app is closed: newer messages move the stored ones below the first page.
    await linh.leave();
    linh.chat.clearSocket();
    const text = await takeBack(byMinh(0));
    minh.chat.initSocket();
    for (let count = 0; count < 26; count += 1) write(minh, GROUP, `mới ${count}`);
    await until(() => [...world.messages.values()].at(-1)!.message === 'mới 25');
    const again = await open(undefined, stored);
    await again.ask(StartupActions.startup());
    expect(textsOf(again)).toContain(text);
    await read(again);
    expect(textsOf(again)).not.toContain(text);
    expect(messagesOf(again)).toHaveLength(30);
  }),
);

test(
  'who reads back while the line breaks keeps their place, and finds the newest messages when they are down again',
  inWorld(async ({ world }, open) => {
    const [linh, minh] = [await open(LINH), await open(MINH)];
    for (const phone of [linh, minh]) phone.chat.initSocket();
    linh.chat.subscribeConversation(GROUP);
    await until(() => [...world.sockets].some(({ rooms }) => rooms.has(GROUP)));
    await read(linh);
    await read(linh, { lastId: messagesOf(linh).at(-1)!.id });
    linh.dispatch(A.noteReadingBack({ conversationCode: GROUP, isReadingBack: true }));
    const held = textsOf(linh);

    world.obstruct('SOCKET connect', { drop: true, times: Infinity });
    for (const socket of world.sockets) if (socket.data.userId === LINH) socket.conn.close();
    await until(() => world.sockets.size === 1);
    for (let count = 1; count <= 40; count += 1) write(minh, GROUP, `mới ${count}`);
    await until(() => [...world.messages.values()].at(-1)!.message === 'mới 40');
    // The newest page comes, nothing after it does.
    const request = `GET /messages/message/${GROUP}`;
    world.obstruct(request, { delay: 300 });
    world.obstruct('SOCKET connect', {});
    await until(() => !world.obstacles.isWaiting(request));
    world.obstruct(request, { drop: true, times: Infinity });
    await until(() => linh.read(S.selectRefreshingMessages(GROUP)));
    await until(() => !linh.read(S.selectRefreshingMessages(GROUP)));
    expect(textsOf(linh)).toEqual(held);

    const [last] = [...world.messages.values()].slice(-1);
    await minh.ask(A.deleteMessageRequest({ conversationCode: GROUP, messageId: last!._id }));
    linh.dispatch(A.noteReadingBack({ conversationCode: GROUP, isReadingBack: false }));
    await until(() => textsOf(linh)[0] === undefined);
    expect(textsOf(linh).slice(1)).toEqual(Array.from({ length: 29 }, (_, index) => `mới ${39 - index}`));
  }),
);

test(
  'who reads back keeps their place where push messages have brought the newest ones',
  inWorld(async ({ world }, open) => {
    const [linh, minh] = [await open(LINH), await open(MINH)];
    await read(linh);
    await read(linh, { lastId: messagesOf(linh).at(-1)!.id });
    linh.dispatch(A.noteReadingBack({ conversationCode: GROUP, isReadingBack: true }));
    const held = messagesOf(linh).map(({ id }) => id);
    minh.chat.initSocket();
    for (let count = 1; count <= 35; count += 1) write(minh, GROUP, `mới ${count}`);
    await until(() => [...world.messages.values()].at(-1)!.message === 'mới 35');
    const written = [...world.messages.values()].slice(-35).toReversed();
    for (const message of written.slice(0, 32)) {
      const push = { message: JSON.stringify(message), onlyUpdateIfExist: false, fromUserAction: false };
      linh.chat.onReceivedMessageFromPush(push);
    }
    await read(linh);
    expect(messagesOf(linh).map(({ id }) => id)).toEqual([...written.map(({ _id }) => _id), ...held]);
  }),
);

test(
  'a draft no longer quotes what was taken back far up while the phone was closed',
  inWorld(async ({ world }, open) => {
    const linh = await open(LINH);
    const all = [...world.messages.values()].filter((one) => one.conversationCode === GROUP).toReversed();
    const { _id: messageId, userId } = all.slice(40).find((one) => one.userId !== LINH)!;
    await read(linh, { toId: messageId });
    const quote = () => linh.read(S.selectInputBackup(GROUP)).replyMessage?.id;
    const backupInput = { text: 'Nhớ chứ!', replyMessage: messagesOf(linh).at(-1)! };
    linh.dispatch(A.backupInputRequest({ conversationCode: GROUP, backupInput }));
    // A new line drops what lies below the newest page.
    const returnLater = async () => {
      linh.dispatch(A.beginLine());
      await read(linh);
      expect(messagesOf(linh)).toHaveLength(30);
    };
    await returnLater();
    expect(quote()).toBe(messageId);
    await (await open(userId)).ask(A.deleteMessageRequest({ conversationCode: GROUP, messageId }));
    await returnLater();
    expect(quote()).toBeUndefined();
    expect(linh.read(S.selectInputBackup(GROUP)).text).toBe('Nhớ chứ!');
  }),
);

test(
  'a conversation that rises while further pages are read keeps its messages, although no push message tells of it',
  inWorld(async ({ world }, open) => {
    const linh = await open(LINH);
    await linh.ask(A.getConversationsRequest({}));
    const first = linh.read(S.selectConversations);
    const { updatedAt: lastTs } = first.at(-1)!;
    const codes = first.map(({ conversationCode }) => conversationCode);
    const further = world.conversations.where(
      ({ code, memberIds }) => memberIds.includes(LINH) && !codes.includes(code),
    );
    for (const { code } of further) await linh.ask(A.getMessagesRequest({ conversationCode: code }));
    const [risen, left] = further;
    const other = await open(risen!.memberIds.find((id) => id !== LINH));
    other.chat.initSocket();
    write(other, risen!.code, 'Ai đi không?');
    await until(() => [...world.messages.values()].at(-1)!.message === 'Ai đi không?');
    left!.memberIds = [];
    await linh.ask(A.getConversationsRequest({ lastTs }));
    const held = further.filter(({ code }) => messagesOf(linh, code).length > 0);
    expect(held).toEqual(further.filter((one) => one !== left));
  }),
);

test(
  'messages go with a conversation that the user is out of, and stay with one that stands further down the list',
  inWorld(async ({ world }, open) => {
    const [linh, minh] = [await open(LINH), await open(MINH)];
    const makeGroup = async () => {
      const code = (await minh.ask(A.createConversationRequest({ targetUserIds: [LINH, 4] }))) as string;
      write(minh, code, 'bí mật');
      await until(() => [...world.messages.values()].some((one) => one.conversationCode === code));
      return code;
    };
    minh.chat.initSocket();
    await until(() => world.sockets.size === 1);
    const [listed, opened] = [await makeGroup(), await makeGroup()];
    await linh.ask(A.getConversationsRequest({}));
    const lastTs = linh.read(S.selectConversations).at(-1)!.updatedAt;
    const farDown = [...world.conversations.where(({ memberIds }) => memberIds.includes(LINH))].find(
      ({ code }) => !linh.read(S.selectConversation(code)),
    )!.code;
    await linh.ask(A.getConversationsRequest({ lastTs }));
    const codes = [listed, opened, PAIR, farDown];
    for (const conversationCode of codes) await linh.ask(A.getMessagesRequest({ conversationCode }));
    write(linh, farDown, 'chưa gửi');
    const held = () => codes.map((code) => messagesOf(linh, code).length > 0);
    expect(held()).toEqual([true, true, true, true]);

    for (const conversationCode of [listed, opened])
      await minh.ask(A.removeMemberFromGroupRequest({ conversationCode, userId: LINH, userName: '' }));
    await minh.ask(A.deleteConversationRequest({ conversationCode: PAIR, isDeleteBothSide: true }));

    await expect(linh.ask(A.getMessagesRequest({ conversationCode: opened }))).rejects.toThrow(
      'OBJECT_NOT_FOUND',
    );
    expect(held()).toEqual([true, false, true, true]);
    const { length } = messagesOf(linh, farDown);
    await linh.ask(A.getConversationsRequest({}));
    expect(held()).toEqual([false, false, false, true]);
    expect(messagesOf(linh, farDown)).toHaveLength(length);
    expect(textsOf(linh, farDown)[0]).toBe('chưa gửi');
    expect(
      linh.read(S.selectConversations).some(({ conversationCode }) => conversationCode === farDown),
    ).toBe(true);
  }),
);
