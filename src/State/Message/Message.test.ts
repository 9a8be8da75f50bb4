import { PAGE_LIMIT } from '@/Config/paging';
import { setLocale } from '@/Locales';
import { setStoreHandle } from '@/Utils/storeHandle';
import {
  formatBackupText,
  formatConversation,
  formatMessage,
  formatReadersForMessages,
  getConversationName,
  getLastMessageConversation,
  getMessageNotification,
  MessageActions as A,
  MessageReducer,
  MessageSelectors as S,
  type MessageRecord,
} from '.';
import { findGone } from './goneConversations';

beforeAll(() => {
  setLocale('en');
  const objectUsers = { 1: { id: 1, name: 'Linh' }, 2: { id: 2, name: 'Ann' } };
  setStoreHandle({
    getState: () => ({ profile: { currentUserId: 1, objectUsers } }),
    dispatch: () => undefined,
  });
});

const message = (messageType: string, more: object = {}) =>
  formatMessage(JSON.stringify({ _id: 'm', messageType, userId: 2, ...more }));

test('a message keeps what it has, whatever it is read from', () => {
  const empty = {
    id: '',
    conversationCode: '',
    status: 'SENT',
    emoticonStatistics: [],
    reacted: false,
    emoticons: [],
  };
  for (const nothing of [undefined, null, '', 'rubbish', '[]', {}])
    expect(JSON.parse(JSON.stringify(formatMessage(nothing as never)))).toEqual(empty);

  const full = message('SIMPLE_MESSAGES', {
    message: 'Hi Linh',
    rawMessage: 'Hi @[Linh](userId:1)',
    user: [{ name: 'Ann', avatar: 'a.jpg', label: '{"icon":"star"}' }],
    data: { users: [], isForward: false },
    readUserIds: [],
    uploadMediaProgress: 0,
    emoticonStatistics: [
      { emoticonId: 'LIKE', count: 1 },
      { emoticonId: 'HAHA', count: 5 },
    ],
    emoticonReacted: [{ emoticonId: 'HAHA' }],
  });
  expect(full).toMatchObject({
    message: 'Hi @[Linh](userId:1)',
    ownerMessage: { name: 'Ann', urlBackground: 'a.jpg', label: { icon: 'star' } },
    uploadMediaProgress: 0,
    emoticonStatistics: [{ count: 5 }, { count: 1 }],
    emoticonReacted: { emoticonId: 'HAHA' },
  });
  expect(Object.keys(full)).not.toEqual(expect.arrayContaining(['data']));
  expect(Object.keys(full)).not.toEqual(expect.arrayContaining(['readUserIds']));

  const said = { message: 'my secret', attachments: [{ url: 'secret' }], data: { isForward: true } };
  expect(JSON.stringify(message('DELETED_MESSAGE', said))).not.toMatch(/secret|data/);
});

test('each reader stands on the newest message that they have read', () => {
  const readers = [[1, 2], [1], [2, 3]].map((readUserIds) => ({ ...message(''), readUserIds }));
  expect(formatReadersForMessages(readers).map(({ readUserIds }) => readUserIds)).toEqual([[1, 2], [], [3]]);
});

test.each([
  ['hello @', 'hello'],
  ['a@@', 'a@'],
  [' & ', ''],
  ['mail me@home ', 'mail me@home'],
])('the input %j is kept as %j', (text, kept) => expect(formatBackupText(text)).toBe(kept));

const members = [
  { userId: 1, name: 'Linh' },
  { userId: 2, name: 'Nguyen Van An' },
  { userId: 3, name: 'Binh' },
];
test.each([
  ['GROUP', undefined, members, 'An, Binh'],
  ['GROUP', '  Trip   to  Hue ', members, 'Trip to Hue'],
  ['GROUP', '', members.slice(0, 1), ''],
  ['PAIR', undefined, members, ''],
])('a %s called %j has its title', (conversationType, conversationName, participants, title) =>
  expect(getConversationName(formatConversation({ conversationType, conversationName, participants }))).toBe(
    title,
  ),
);

test('the other user of a pair gives it its label; one left alone is not ready', () => {
  const participants = members.slice(0, 2).map((member) => ({ ...member, label: `{"of":${member.userId}}` }));
  const pair = { conversationType: 'PAIR', conversationCode: 'c', participants };
  expect(formatConversation(pair)).toMatchObject({ targetUserId: 2, label: { of: 2 }, targetIsReady: true });
  const alone = formatConversation({ ...pair, participants: participants.slice(0, 1) });
  expect(alone).toMatchObject({ targetUserId: undefined, label: {}, targetIsReady: false });
});

const users = [
  { id: 1, name: 'Linh' },
  { id: 3, name: 'Binh' },
];
test.each([
  ['ADD_USER_TO_COVERSATION', { users }, 2, 'Ann added you, Binh to group'],
  ['REMOVE_USER_FROM_COVERSATION', { users }, 2, 'Ann removed you from group'],
  ['REMOVE_USER_FROM_COVERSATION', { users: [users[1]] }, 1, 'You removed Binh from group'],
  ['LEAVE_COVERSATION', {}, 9, 'Someone left the conversation'],
  ['RENAME_CONVERSATION', { newConversationName: 'Hue $&' }, 2, 'Ann named the group "Hue $&"'],
])('%s with %j by %i is told', (kind, data, userId, sentence) => {
  const notice = message(`NOTIFICATION_MESSAGES_${kind}`, { data, userId });
  expect(getMessageNotification(notice)).toBe(sentence);
  expect(getLastMessageConversation(notice)).toBe(sentence);
});

test.each([
  ['SIMPLE_MESSAGES', { message: 'Hi @[Linh](userId:1)' }, 'Hi Linh'],
  ['SYSTEM_MESSAGE', { message: '{"en":"Welcome","vi":"Xin chào"}' }, 'Welcome'],
  ['SYSTEM_MESSAGE', { message: '{"vi":"Xin chào"}' }, ''],
  ['ATTACH_FILE_MESSAGE', {}, '[File]'],
  ['DELETED_MESSAGE', {}, 'The message was unsent'],
  ['DELETED_MESSAGE', { userId: 1 }, 'You unsent the message'],
  ['SOMETHING_NEW', { message: 'x' }, ''],
])('%s with %j is previewed', (kind, more, preview) =>
  expect(getLastMessageConversation(message(kind, more))).toBe(preview),
);

const at = (time: number, more: object = {}) =>
  formatMessage({
    _id: `m${time}`,
    conversationCode: 'c',
    createdAt: `2026-01-01T00:00:0${time}.000Z`,
    messageType: 'SIMPLE_MESSAGES',
    ...more,
  });
const unsent = (time: number) => ({
  ...at(time, { _id: `h${time}`, hash: `h${time}` }),
  status: 'SENDING' as const,
});
const start = () => MessageReducer(undefined, { type: 'start' });
const play = (...actions: Parameters<typeof MessageReducer>[1][]) => actions.reduce(MessageReducer, start());
const keep = (targetMessage: MessageRecord, more: object = {}) =>
  A.updateOrSaveMessage({ targetMessage, ...more });
const page = (messages: MessageRecord[], more: object = {}) =>
  A.getMessagesSuccess({ conversationCode: 'c', messages, newestBefore: '2026-01-01T00:00:09', ...more });

const server = 'https://example.com/1.jpg';
test.each([
  ['a shorter text', { message: 'Hello there' }, { message: 'Hi' }, { message: 'Hello there' }],
  ['a longer text', { message: 'Hi' }, { message: 'Hello there' }, { message: 'Hello there' }],
  [
    'the uploaded picture',
    { attachments: [{ uri: 'file:1.jpg', width: 4 }] },
    { attachments: [{ url: server }] },
    { attachments: [{ uri: 'file:1.jpg', width: 4, url: server }] },
  ],
  ['no reaction any more', { emoticonReacted: [{ emoticonId: 'LIKE' }] }, {}, { emoticonReacted: undefined }],
  ['its end', { message: 'Hi' }, { messageType: 'DELETED_MESSAGE' }, { message: undefined }],
  [
    'a late copy after its end',
    { messageType: 'DELETED_MESSAGE' },
    { message: 'Hi' },
    { message: undefined },
  ],
])('a copy of a message that brings %s', (_, held, copy, outcome) => {
  const { jsonMessages } = play(
    keep(at(1, { hash: 'h', ...held })),
    keep(at(1, { _id: 'new', hash: 'h', ...copy })),
  );
  expect(jsonMessages.c).toHaveLength(1);
  expect(jsonMessages.c![0]).toEqual({ ...jsonMessages.c![0], ...outcome });
});

const five = page([5, 4, 3, 2, 1].map((time) => at(time)));
test.each([
  ['a newest page that reaches the held ones', [five, page([at(6), at(5), at(4)])], 'm6 m5 m4 m3 m2 m1'],
  [
    'one that reaches only push messages, before which some are missing',
    [five, keep({ ...at(7), isFromPush: true }), keep({ ...at(8), isFromPush: true }), page([at(8), at(7)])],
    'm8 m7',
  ],
  ['one that does not', [five, keep(unsent(6)), page([at(8), at(7)])], 'm8 m7 h6'],
  [
    'one with the copy of what was sent',
    [five, keep(unsent(6)), page([at(6, { hash: 'h6' }), at(5)])],
    'm6 m5 m4 m3 m2 m1',
  ],
  [
    'one that was overtaken by the socket',
    [five, keep(at(6)), page([at(5), at(4)], { newestBefore: at(5).createdAt })],
    'm6 m5 m4 m3 m2 m1',
  ],
  ['an older page', [page([at(5), at(4)]), page([at(3), at(2)], { lastId: 'm4' })], 'm5 m4 m3 m2'],
  [
    'an older page of a list that has begun anew',
    [five, page([at(8)]), page([at(0)], { lastId: 'm1' })],
    'm8',
  ],
  ['a push message that comes late', [page([at(5), at(3)]), keep(at(4))], 'm5 m4 m3'],
  [
    'one from far back: those between would be missing',
    [page([at(9), at(8)]), keep({ ...at(3), isFromPush: true })],
    'm9 m8',
  ],
  ['an answer by a slow clock', [keep(at(2)), keep(at(1))], 'm2 m1'],
  [
    'one from far back while the newest page is on its way',
    [page([at(1)]), keep(at(3)), page([at(9), at(8)], { newestBefore: at(1).createdAt })],
    'm9 m8',
  ],
])('%s', (_, actions, ids) =>
  expect(
    play(...actions)
      .jsonMessages.c!.map(({ id }) => id)
      .join(' '),
  ).toBe(ids),
);

test('what is sent again and had arrived long ago leaves no gap', () => {
  const newest = Array.from({ length: 30 }, (_, place) => at(9, { _id: `new${place}` }));
  const confirmed = keep(at(1, { hash: 'h5' }));
  const [own, others] = [play(page(newest), keep(unsent(5)), confirmed), play(page(newest), confirmed)];
  for (const { jsonMessages } of [own, others]) expect(jsonMessages.c).toMatchObject(newest);
});

const listedAt = (code: string, message: number, change = message) =>
  formatConversation({
    conversationCode: code,
    conversationType: code === 'system' ? 'SYSTEM' : 'GROUP',
    updatedAt: at(change).createdAt,
    lastMessageObj: at(message, { conversationCode: code }) as never,
  });
test.each([
  ['takes away what it would have to show', listedAt('c', 4), ['c']],
  ['leaves a group whose new picture has lifted it above', listedAt('c', 4, 8), []],
  ['leaves one that stands with the last of the page before', listedAt('c', 7), []],
  ['leaves one that stands with its own last one', listedAt('c', 2), []],
  ['leaves the conversation with the system', listedAt('system', 4), []],
])('a further page of the list %s', (_, held, gone) => {
  const state = play(A.getConversationsSuccess({ conversations: [held] }));
  const conversations = Array.from({ length: PAGE_LIMIT.CONVERSATION }, (__, index) =>
    listedAt(`${index}`, 2),
  );
  expect(findGone(state, state, { conversations, lastTs: at(7).createdAt })).toEqual(gone);
});

test('a conversation counts as unread once, for each message that is new, until its messages are there', () => {
  const conversation = formatConversation({
    conversationCode: 'c',
    conversationType: 'PAIR',
    updatedAt: at(1).createdAt,
  });
  const push = (time: number) => keep(at(time), { shouldIncreaseUnread: true });
  const steps = [
    A.getConversationsSuccess({ conversations: [conversation] }),
    push(2),
    push(3),
    push(3),
    keep(at(4)),
    push(4),
    page([at(4)]),
    page([at(4)]),
    push(5),
  ];
  let state = start();
  const counts = steps.map((step) => {
    state = MessageReducer(state, step);
    return `${state.conversations[0]!.totalUnread}/${state.unreadTotal}`;
  });
  expect(counts.join(' ')).toBe('0/0 1/1 2/1 2/1 2/1 2/1 0/0 0/0 1/1');
  expect(MessageReducer(state, A.deleteConversationSuccess({ conversationCode: 'c' })).unreadTotal).toBe(0);
});

test('what has not gone out lifts a conversation in the list, and hides nothing that the service tells of it', () => {
  const listed = (unreadMessage: number, time: number) => {
    const conversation = { conversationCode: 'c', unreadMessage, updatedAt: at(time).createdAt };
    return A.getConversationsSuccess({
      conversations: [formatConversation({ ...conversation, lastMessageObj: at(time) as never })],
    });
  };
  const written = play(listed(0, 1), keep(unsent(5)), listed(2, 3));
  expect(written.conversations).toMatchObject([{ totalUnread: 2, updatedAt: at(5).createdAt }]);
  const removal = { conversationCode: 'c', messageId: 'h5', isDeleteLocal: true };
  const pushed = MessageReducer(written, keep(at(4), { shouldIncreaseUnread: true }));
  expect(pushed.conversations).toMatchObject([{ totalUnread: 3, updatedAt: at(5).createdAt }]);
  const removed = MessageReducer(written, A.deleteMessageRequest(removal));
  expect(removed.conversations).toMatchObject([{ totalUnread: 2, updatedAt: at(3).createdAt }]);
});

test('what was read on another phone is no longer unread, unless the list tells of something newer', () => {
  const read = A.updateReadMessage({ conversationCode: 'c', messageId: 'm1', userId: 1, isOwn: true });
  const counts = [1, 3].map((time) => {
    const lastMessageObj = { ...at(time, { userId: 2 }), _id: `m${time}` };
    const conversation = formatConversation({
      conversationCode: 'c',
      unreadMessage: 1,
      updatedAt: at(time).createdAt,
      lastMessageObj,
    } as never);
    const listed = A.getConversationsSuccess({ conversations: [conversation] });
    return play(keep(at(1, { userId: 2 })), listed, read).conversations[0]!.totalUnread;
  });
  expect(counts).toEqual([0, 1]);
});

test.each([
  ['held', true],
  ['far back', false],
])('a late page does not bring back a message that was taken back, %s', (_, isHeld) => {
  const secret = at(1, { message: 'my secret' });
  const end = keep(at(1, { messageType: 'DELETED_MESSAGE' }), { onlyUpdateIfExist: true });
  const state = play(page(isHeld ? [secret] : []), end, page([{ ...secret, readUserIds: [2] }]));
  expect(state.jsonMessages.c).toMatchObject([{ messageType: 'DELETED_MESSAGE', readUserIds: [2] }]);
  expect(JSON.stringify(state)).not.toContain('secret');
});

test.each([
  ['is open', [page([at(1, { message: 'my secret' })])]],
  ['was not opened', []],
])('the list says nothing of a message that was taken back, whether its conversation %s', (_, opened) => {
  const conversationCode = 'c';
  const lastMessageObj = { ...at(1), _id: 'm1', message: 'my secret' };
  const conversation = formatConversation({ conversationCode, lastMessageObj } as never);
  const listed = A.getConversationsSuccess({ conversations: [conversation] });
  const end = keep(at(1, { messageType: 'DELETED_MESSAGE' }), { onlyUpdateIfExist: true });
  const message = play(listed, ...opened, end);
  expect(S.selectLastMessageText('c')({ message })).toBe('The message was unsent');
  expect(JSON.stringify(message)).not.toContain('secret');
});

test('what the list tells to be taken back is not read in the conversation either', () => {
  const lastMessageObj = { ...at(1, { messageType: 'DELETED_MESSAGE' }), _id: 'm1' };
  const conversation = formatConversation({ conversationCode: 'c', lastMessageObj } as never);
  const state = play(
    page([at(1, { message: 'my secret' })]),
    A.getConversationsSuccess({ conversations: [conversation] }),
  );
  expect(state.jsonMessages.c).toMatchObject([{ messageType: 'DELETED_MESSAGE' }]);
  expect(JSON.stringify(state)).not.toContain('secret');
});

test('a long way back to a quote does not stop the app, however many were taken back on it', () => {
  const messages = Array.from({ length: 4000 }, (_, place) =>
    at(4000 - place, { messageType: place % 10 ? 'SIMPLE_MESSAGES' : 'DELETED_MESSAGE' }),
  );
  const start = performance.now();
  play(page(messages));
  expect(performance.now() - start).toBeLessThan(3000);
});

test('with a message that was taken back goes what answers quote of it, and its picture among the media', () => {
  const secret = at(1, { message: 'my secret' });
  const answer = at(5, { data: { replyingMessage: { id: secret.id, message: 'my secret', userId: 2 } } });
  const picture = { id: 'p', urlTiny: 'my secret', createdAt: secret.createdAt };
  const state = play(
    // The message itself is far back.
    page([answer]),
    A.getImageStoreSuccess({ conversationCode: 'c', data: [picture] }),
    keep(at(1, { messageType: 'DELETED_MESSAGE' }), { onlyUpdateIfExist: true }),
  );
  expect(state.jsonMessages.c).toMatchObject([{ data: { replyingMessage: { userId: 2 } } }]);
  expect(JSON.stringify(state)).not.toContain('secret');
});

test.each([
  ['on this device', A.deleteConversationSuccess({ conversationCode: 'c' })],
  ['on another one', A.deleteAllMessagesBy({ conversationCode: 'c' })],
])('what was said in a conversation that was deleted %s does not come back with a new message', (_, end) => {
  const secret = at(1, { message: 'my secret' });
  const lastMessageObj = { ...secret, _id: 'm1' };
  const conversation = formatConversation({ conversationCode: 'c', lastMessageObj } as never);
  const listed = A.getConversationsSuccess({ conversations: [conversation] });
  const emptied = play(listed, page([secret]), end);
  expect(emptied.conversations.filter(({ isAvailable }) => isAvailable)).toEqual([]);
  const state = [keep(at(2)), page([at(2)])].reduce(MessageReducer, emptied);
  expect(JSON.stringify(state)).not.toContain('secret');
});

test('a group knows whom others have brought in, removed and put in charge, and who has left', () => {
  const participants = [{ userId: 1 }, { userId: 2, isAdmin: true }, { userId: 3 }];
  const group = formatConversation({
    conversationCode: 'c',
    conversationType: 'GROUP',
    participants,
  } as never);
  const notice = (time: number, kind: string, userId: number, ids: number[]) =>
    keep(
      at(time, {
        messageType: `NOTIFICATION_MESSAGES_${kind}`,
        userId,
        data: { users: ids.map((id) => ({ id, name: `Nr ${id}` })) },
      }),
    );
  const { conversations } = play(
    A.getConversationsSuccess({ conversations: [group] }),
    notice(1, 'ADD_USER_TO_COVERSATION', 2, [3, 4, 5]),
    notice(2, 'REMOVE_USER_FROM_COVERSATION', 2, [3]),
    notice(3, 'ASSIGN_ADMIN', 2, [4]),
    notice(4, 'LEAVE_COVERSATION', 2, []),
  );
  expect(conversations[0]!.members!.map(({ id, name, isAdmin }) => [id, name, isAdmin])).toEqual([
    [1, undefined, undefined],
    [4, 'Nr 4', true],
    [5, 'Nr 5', undefined],
  ]);
});

test('only what is on its way for too long has failed', () => {
  jest.useFakeTimers({ now: Date.parse('2026-01-01T00:01:02Z') });
  const check = A.verifyMessages({ conversationCode: 'c' });
  const state = play(keep(unsent(1)), keep(unsent(3)), keep(at(0)), check);
  expect(state.jsonMessages.c!.map(({ status }) => status)).toEqual(['SENDING', 'FAILURE', 'SENT']);
  // A new list would be drawn and stored again.
  expect(MessageReducer(state, check)).toBe(state);
  jest.useRealTimers();
});
