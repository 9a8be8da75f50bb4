/*
 * Follows push messages through the open app and the background: whether they are shown, which
 * delivered notices are removed, what the badge becomes and which messages are reported as
 * received. In the open app the user comes from the store handle that signIn sets; in the
 * background the token, user, language and counts come from mockStored. Route, storage, reports
 * and delivered notices are reset before each test, as they are shared.
 */
import { notifications } from '@/Device/notifications';
import type { Notice } from '@/Device/notifications/types';
import { platform } from '@/Device/platform';
import { setStoreHandle } from '@/Utils/storeHandle';
import {
  createPushLocalNotificationWhenInForeground,
  handlePressNotificationItem,
  onBackgroundMessageHandler,
  readNoticeRecord,
  removeDeliveredNotisByConvCode,
  removeDeliveredNotisByMessageId,
  shouldShowPushNotification,
} from '.';

/**
 * Read through a function on each call, so a test can change the open screen by assigning a new
 * route.
 */
let mockRoute: { name?: string; params?: object } = {};
jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  getCurrentRoute: () => mockRoute,
}));
const mockStored = new Map<string, string>();
jest.mock('@/Device/storage', () => ({
  storage: { getItem: async (key: string) => mockStored.get(key) ?? null },
}));

const signIn = (token: string) =>
  setStoreHandle({
    getState: () => ({ profile: { token, currentUserId: 1, objectUsers: {} } }),
    dispatch: () => undefined,
  });
const notice = (data: Record<string, string>, more: Partial<Notice> = {}): Notice => ({
  id: 'push',
  title: 'Minh',
  body: 'Hi',
  data,
  isRemote: true,
  ...more,
});
/**
 * By default message m1 of conversation c1, written by user 2, while signIn makes user 1 the
 * current one. Fields given in more override these.
 */
const chat = (more: object = {}) =>
  notice({ message: JSON.stringify({ _id: 'm1', conversationCode: 'c1', userId: 2, ...more }) });

/**
 * The message is the current user's own, but user 2 reacted to it. It must be shown although a
 * plain message with userId 1 is not.
 */
const reaction = notice({
  message: JSON.stringify({ _id: 'm1', conversationCode: 'c1', userId: 1 }),
  otherData: JSON.stringify({ reactionData: { fromUserId: 2, messageId: 'm1' } }),
});

const mockReport = jest.fn();
jest.mock('@/Services/rest', () => ({
  setToken: jest.fn(),
  MessageServiceApi: {
    getUnreadMessageTotal: async () => ({ ok: true, data: { total: 4 } }),
    updateMessageStatus: async (given: object) => mockReport(given),
  },
}));

beforeEach(async () => {
  mockRoute = {};
  mockStored.clear();
  mockReport.mockClear();
  signIn('T');
  await notifications.cancelAll();
});

// The columns after the name are the push, the open route, the token and whether the push is
// shown. An empty token means that nobody is signed in.
test.each([
  ['a notice', notice({}), 'MESSAGE_DETAIL', 'T', true],
  ['data without words', notice({}, { title: undefined, body: undefined }), 'HOME', 'T', false],
  ['a chat message', chat(), 'HOME', 'T', true],
  ['one of the open conversation', chat(), 'MESSAGE_DETAIL', 'T', false],
  ['one of another conversation', chat({ conversationCode: 'c2' }), 'MESSAGE_DETAIL', 'T', true],
  ["the user's own, for a former user", chat({ userId: 1 }), 'HOME', 'T', false],
  ['a reaction to their own', reaction, 'HOME', 'T', true],
  ['one over the list of conversations', chat(), 'CONVERSATION', 'T', false],
  ['one for nobody', chat(), 'HOME', '', false],
  ['one for a former user', notice({ currentUserId: '2' }), 'HOME', 'T', false],
  ['one for this user', notice({ currentUserId: '1' }), 'HOME', 'T', true],
])('%s is shown in the open app or not', (_, push, name, token, isShown) => {
  // The route names c1 in every row, so over MESSAGE_DETAIL a message of c1 is hidden and one of
  // c2 is shown.
  mockRoute = { name, params: { conversationCode: 'c1' } };
  signIn(token);
  expect(shouldShowPushNotification(push)).toBe(isShown);
});

test('notices go with the press, the conversation or the message that has dealt with them', async () => {
  const about = (targetPostId: string) => notice({ targetPostId, notificationType: 'COMMENT_POST' });
  const show = () =>
    [
      about('42'),
      about('42'),
      about('43'),
      chat(),
      chat({ _id: 'm2' }),
      chat({ conversationCode: 'c2' }),
    ].forEach(createPushLocalNotificationWhenInForeground);
  const count = async () => (await notifications.delivered()).length;

  show();
  handlePressNotificationItem({ data: readNoticeRecord(about('42')) });
  // The press starts the removal without waiting for it, so the test lets pending work finish
  // before it counts.
  await new Promise(setImmediate);
  // Six were shown and the press removed both notices of post 42. Then m2 goes and the remaining
  // one of c1, which leaves post 43 and c2.
  expect(await count()).toBe(4);
  expect(await removeDeliveredNotisByMessageId('m2')).toBe(1);
  expect(await removeDeliveredNotisByConvCode('c1')).toBe(1);
  expect(await removeDeliveredNotisByConvCode('c1')).toBe(0);
  expect(await count()).toBe(2);
});

test('Android keeps its own notice of a message that was taken back, with other words', async () => {
  const system = notice({}, { id: 'm1' });
  jest.spyOn(notifications, 'delivered').mockResolvedValue([system]);
  const show = jest.spyOn(notifications, 'show').mockResolvedValue();
  jest.replaceProperty(platform, 'os', 'android');
  // Persisted values are JSON inside JSON: the language field holds the text "vi" with its quotes
  // and has to be parsed once more.
  mockStored.set('persist:languagePersist', '{"language":"\\"vi\\""}');
  mockStored.set('tavuro-persist', JSON.stringify({ profile: '{"token":"T","currentUserId":1}' }));

  await onBackgroundMessageHandler(chat({ messageType: 'DELETED_MESSAGE' }));
  // The id is that of the notice already delivered, so the new words take its place instead of
  // adding a second notice.
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ id: 'm1', body: 'Nội dung đã bị xóa' }));
  expect(mockReport).not.toHaveBeenCalled();
  jest.restoreAllMocks();
});

test.each([
  ['with a count', notice({ countNew: '5' }), 7],
  ['without one', notice({}), 6],
  ['with a count that is none', notice({ countNew: 'many' }), 6],
  ['with a count beyond counting', notice({ countNew: '1e99' }), 6],
  ['of a chat, which takes the unread total from the service', chat(), 7],
])('a push in the background sets the badge: %s', async (_, push, badge) => {
  // Stored are 3 new notices and 2 unread messages. A count of 5 in the push gives 5 + 2 = 7;
  // without a usable count the push itself adds one, 3 + 1 + 2 = 6; a chat takes 4 from the
  // service, 3 + 4 = 7.
  mockStored.set('persist:notificationPersist', '{"countNew":"3"}');
  mockStored.set('persist:messagePersist', '{"unreadTotal":"2"}');
  mockStored.set('tavuro-persist', JSON.stringify({ profile: '{"token":"T","currentUserId":1}' }));
  const badges = jest.spyOn(notifications, 'setBadge').mockResolvedValue();
  await onBackgroundMessageHandler(push);
  expect(badges.mock.calls).toEqual([[badge]]);
  badges.mockRestore();
});

test('a push for a former user sets no badge', async () => {
  mockStored.set('tavuro-persist', JSON.stringify({ profile: '{"token":"T","currentUserId":1}' }));
  const badges = jest.spyOn(notifications, 'setBadge').mockResolvedValue();
  await onBackgroundMessageHandler(notice({ countNew: '5', currentUserId: '2' }));
  expect(badges).not.toHaveBeenCalled();
  badges.mockRestore();
});

test.each([
  ["another user's message", chat(), 'T', 1],
  ['the own message', chat({ userId: 1 }), 'T', 0],
  ['a message that has arrived before', chat({ status: 'RECEIVED' }), 'T', 0],
  ['a message for nobody', chat(), '', 0],
])('in the background %s is reported as received or not', async (_, push, token, reports) => {
  mockStored.set('tavuro-persist', JSON.stringify({ profile: JSON.stringify({ token, currentUserId: 1 }) }));
  await onBackgroundMessageHandler(push);
  // With reports at 0 the expected list is empty, so this also checks that nothing was sent.
  expect(mockReport.mock.calls).toEqual(Array(reports).fill([{ messageId: 'm1', conversationCode: 'c1' }]));
});
