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
} from '.';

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
