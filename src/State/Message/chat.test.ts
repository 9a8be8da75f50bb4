import { generateUUID } from '@/Utils/ids';

import { inWorld, type Phone } from '../testWorld';
import { MessageActions as A, MessageSelectors as S, type MessageRecord } from '.';

const [LINH, MINH] = [1, 2];
const mockCode = `pair-${LINH}-${MINH}`;
jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  getCurrentRoute: () => ({ name: 'MESSAGE_DETAIL', params: { conversationCode: mockCode } }),
}));
jest.mock('./service/times', () => ({ RECONNECT_AFTER: 200, RESEND_AFTER: 500 }));

const until = async (isSo: () => boolean) => {
  const end = Date.now() + 15_000;
  while (!isSo()) {
    if (Date.now() > end) throw new Error(`It never came to ${isSo}`);
    await new Promise((resolve) => void setTimeout(resolve, 20));
  }
};

const messagesOf = (phone: Phone) => phone.read(S.selectMessages(mockCode)) as MessageRecord[];
const textsOf = (phone: Phone, count: number) =>
  messagesOf(phone)
    .slice(0, count)
    .map(({ message, status }) => `${message} ${status}`);
const find = (phone: Phone, text: string) => messagesOf(phone).find(({ message }) => message === text);

const write = (phone: Phone, message: string, more: object = {}) => {
  const userId = phone.read(({ profile }) => profile.currentUserId)!;
  const hash = generateUUID();
  phone.chat.addMessage({
    conversationCode: mockCode,
    hash,
    userId,
    messageType: 'SIMPLE_MESSAGES',
    message,
    ...more,
  });
};

/** Signs in and opens the conversation. */
const enter = async (phone: Phone) => {
  phone.chat.initSocket();
  await phone.ask(A.getConversationsRequest({}));
  await phone.ask(A.getMessagesRequest({ conversationCode: mockCode }));
};

test(
  'two people write, read, react and unsend, lose the line and come back: both hold the same messages, each once',
  inWorld(async ({ world }, open) => {
    const [linh, minh] = [await open(LINH), await open(MINH)];
    await Promise.all([enter(linh), enter(minh)]);
    await until(
      () => [...world.sockets].every(({ rooms }) => rooms.has(mockCode)) && world.sockets.size === 2,
    );

    write(linh, 'Đi Huế không?');
    expect(textsOf(linh, 1)).toEqual(['Đi Huế không? IN_QUEUE']);
    await until(() => find(minh, 'Đi Huế không?')?.status === 'RECEIVED');
    await until(() => find(linh, 'Đi Huế không?')?.status === 'RECEIVED');

    const { id: messageId, createdAt: lastMessageTime } = find(minh, 'Đi Huế không?')!;
    minh.chat.readMessage({ user: { id: MINH }, messageId, conversationCode: mockCode, lastMessageTime });
    minh.chat.startTyping({ user: { id: MINH }, conversationCode: mockCode });
    await minh.ask(A.reactMessageRequest({ messageId, emoticonId: 'LOVE' }));
    await until(() => find(linh, 'Đi Huế không?')!.emoticonStatistics.length === 1);
    expect(find(linh, 'Đi Huế không?')).toMatchObject({ readUserIds: [MINH], reacted: false });
    expect(find(minh, 'Đi Huế không?')).toMatchObject({ reacted: true });
    expect(linh.read(S.selectTypingUsers(mockCode))).toMatchObject([{ id: MINH, name: 'Minh Trần' }]);

    // The line breaks, and the service refuses the token that has run out meanwhile.
    world.obstruct('SOCKET connect', { drop: true, times: 3 });
    for (const socket of world.sockets) if (socket.data.userId === LINH) socket.conn.close();
    await until(() => world.sockets.size === 1);
    for (const text of ['một', 'hai', 'ba']) write(linh, text);
    write(minh, 'Mai nhé');
    await until(() => textsOf(linh, 3).join() === 'ba FAILURE,hai FAILURE,một FAILURE');
    world.expireTokens();
    await until(() => !!find(minh, 'ba') && !!find(linh, 'Mai nhé'));
    await linh.ask(A.deleteMessageRequest({ conversationCode: mockCode, messageId: find(linh, 'hai')!.id }));
    await until(() => !find(minh, 'hai'));

    const shown = (phone: Phone) =>
      messagesOf(phone).map(({ id, message, messageType, createdAt }) => ({
        id,
        message,
        messageType,
        createdAt,
      }));
    await until(() => JSON.stringify(shown(linh)) === JSON.stringify(shown(minh)));
    expect(
      messagesOf(linh)
        .slice(0, 5)
        .map(({ message }) => message),
    ).toEqual(['ba', undefined, 'một', 'Mai nhé', 'Đi Huế không?']);
    const { length } = messagesOf(linh);
    await Promise.all(
      [linh, minh].map((phone) => phone.ask(A.getMessagesRequest({ conversationCode: mockCode }))),
    );
    expect(messagesOf(linh)).toHaveLength(length);
    expect(new Set(messagesOf(linh).map(({ id }) => id)).size).toBe(length);
    expect([...world.messages.values()].filter(({ message }) => message === 'ba')).toHaveLength(1);
  }),
);
