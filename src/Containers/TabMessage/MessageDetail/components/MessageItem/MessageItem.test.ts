import { MESSAGE_STATUS, MESSAGE_TYPE } from '@/Config/messages';
import { setLocale } from '@/Locales';
import type { MessageRecord } from '@/State/Message';

import { getCopyText } from './copyText';
import { getMessageFacts } from './facts';
import { getTextReplyActionAtTop } from './labels';
import { formatCreatedAt, formatGeneralDay } from './times';

const message = (changes: Partial<MessageRecord>) =>
  ({ messageType: MESSAGE_TYPE.SIMPLE, status: MESSAGE_STATUS.SENT, userId: 5, ...changes }) as MessageRecord;

const NOW = new Date(2026, 4, 14, 10, 30);
const at = (day: number, hour = 9) => new Date(2026, 4, day, hour, 5).toISOString();

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  setLocale('en');
});
afterEach(() => jest.useRealTimers());

const notice = { messageType: MESSAGE_TYPE.RENAME };
test.each([
  ['alone', undefined, undefined, { name: true, avatar: true }],
  ['in the middle of a run', {}, {}, { name: false, avatar: false }],
  ['before another sender', { userId: 6 }, {}, { name: false, avatar: true }],
  ['after another sender', {}, { userId: 6 }, { name: true, avatar: false }],
  ['at the turn of a day', {}, { createdAt: at(13) }, { name: true, avatar: false }],
  ['before the turn of a day', { createdAt: at(15) }, {}, { name: false, avatar: true }],
  ['between notices of the same person', notice, notice, { name: true, avatar: true }],
])('a message %s shows its sender where a run begins and ends', (_place, newer, older, shown) => {
  const near = (changes?: object) => changes && message({ createdAt: at(14), ...changes });
  const { isShowName, isHideAvatar } = getMessageFacts({
    item: message({ createdAt: at(14) }),
    prevItem: near(newer),
    nextItem: near(older),
    isShowName: true,
    isOwnerMessage: false,
  });
  expect({ name: isShowName, avatar: !isHideAvatar }).toEqual(shown);
});

test('only what the service has can be answered or taken back', () => {
  const { IN_QUEUE, SENDING, SENT, FAILURE } = MESSAGE_STATUS;
  const canAct = (status: MESSAGE_STATUS) =>
    getMessageFacts({ item: message({ status }), isShowName: false, isOwnerMessage: true }).canAct;
  expect([IN_QUEUE, SENDING, SENT, FAILURE].map(canAct)).toEqual([false, false, true, false]);
});

test('times name the day as far as it takes', () => {
  expect([at(14), at(13), at(2), '2024-03-01T12:00:00'].map(formatCreatedAt)).toEqual([
    '09:05',
    'Yesterday, 09:05',
    '09:05, 2 May',
    '12:00, 1 Mar 2024',
  ]);
  expect([formatGeneralDay(at(14)), formatGeneralDay(undefined)]).toEqual(['Today, 09:05', '']);
});

test.each([
  [1, 1, 'You replied to yourself'],
  [5, 5, 'An replied to his/her message'],
  [5, 1, 'An replied to you'],
  [1, 5, 'You replied to Binh'],
  [undefined, undefined, 'An replied to Binh'],
])('the line above an answer of user %p to user %p', (userId, repliedId, line) => {
  const replyingMessage = { userId: repliedId, userName: 'Binh' };
  const reply = message({
    userId,
    ownerMessage: { name: 'An', label: {} },
    data: { replyingMessage } as never,
  });
  expect(getTextReplyActionAtTop({ message: reply }, 1)).toBe(line);
});

test('copying gives bare names, and a text of the service in another language rather than none', () => {
  expect(getCopyText(message({ message: 'Hi @[An](userId:5)!' }))).toBe('Hi An!');
  const service = (texts: object) =>
    message({ messageType: MESSAGE_TYPE.SYSTEM, message: JSON.stringify(texts) });
  expect(getCopyText(service({ vi: 'Chào', en: 'Hello' }))).toBe('Hello');
  expect(getCopyText(service({ vi: 'Chào' }))).toBe('Chào');
  expect(getCopyText(service({}))).toBe('');
});
