/*
 * Checks the pure rules for what is sent and what is shown in a conversation. Typed text, stickers
 * and chosen media are turned into message contents, and lists that begin with the newest message
 * are searched and merged. No component is rendered and no store is set up.
 */
import { Config } from '@/Config';
import { setLocale } from '@/Locales';
import type { MessageRecord } from '@/State/Message';

import { getLastSuccessMessageId, getMessagesToShow, getMessageToRead } from './messageRules';
import { getMediaRuns, readContent, readSticker } from './outgoing';

/**
 * The table below is built before beforeAll runs, so its rows take the address from this constant
 * and not from Config.
 */
const site = 'https://tavuro.example';
beforeAll(() => void jest.replaceProperty(Config, 'DOMAIN_WEB', site));

// Only the fields named in a row are compared. A post's address counts as a shared post when it is
// the whole text: with a word after it the text stays simple, and inside another site's query it
// stays a plain link.
test.each([
  ['two words', { messageType: 'SIMPLE_MESSAGES', message: 'two words' }],
  [`${site}/post/42`, { messageType: 'SHARE_POST_MESSAGE', postId: 42 }],
  [`${site}/post/42 look`, { messageType: 'SIMPLE_MESSAGES' }],
  [`https://other.example/?to=${site}/post/42`, { messageType: 'LINK_MESSAGE' }],
  ['https://an.example/phở', { messageType: 'LINK_MESSAGE', message: expect.stringMatching(/ph%E1%BB%9F$/) }],
  // Encoded once more, it would lead elsewhere.
  ['https://a.example/?u=b%2Fc%26d', { message: 'https://a.example/?u=b%2Fc%26d' }],
])('%s is sent as what it is', (text, content) => expect(readContent(text)).toMatchObject(content));

test('a choice of media is sent whole and in its order, each video by itself', () => {
  const media = (resourceType: string, count: number) =>
    Array.from({ length: count }, (_, index) => ({ resourceType, filename: `${resourceType} ${index}` }));
  const [images, videos] = [media('IMAGE', 9), media('VIDEO', 2)];
  // Group sizes are random, so the checks hold for whatever split comes out: nine images may
  // become 4, 1 and 4, or 2, 3, 3 and 1. The videos stand first and last in the choice to show
  // that they move behind the images and keep their own order.
  const runs = getMediaRuns([videos[0]!, ...images, videos[1]!]);
  expect(runs.flat()).toEqual([...images, ...videos]);
  expect(runs.slice(-2)).toEqual(videos.map((video) => [video]));
  expect(runs.every(({ length }) => length >= 1 && length <= 4)).toBe(true);
});

test('what is read and what older pages begin with are messages that the server knows', () => {
  const message = (id: string, more: object) => ({ id, status: 'SENT', userId: 2, ...more }) as MessageRecord;
  const removal = { messageType: 'NOTIFICATION_MESSAGES_REMOVE_USER_FROM_COVERSATION' };
  const messages = [
    message('own', { userId: 1, status: 'SENDING' }),
    message('I am out', { ...removal, data: { users: [{ id: 1 }] } }),
    message('somebody is out', { ...removal, data: { users: [{ id: 3 }] } }),
    message('hello', {}),
    message('failed', { userId: 1, status: 'FAILURE' }),
  ];
  // The search starts at the newest: it passes over the user's own message and the notice whose
  // first user is 1, and stops at the one about user 3.
  expect(getMessageToRead(messages, 1)?.id).toBe('somebody is out');
  // This search starts at the oldest end, skips the failed message and stops at the first one with
  // status SENT.
  expect(getLastSuccessMessageId(messages)).toBe('hello');
});

test('a sticker goes out in the language of its sender', () => {
  setLocale('vi');
  expect(readSticker({ picture: 'https://x.test/1.png' } as never)).toMatchObject({
    locale: 'vi',
    attachments: [{ url: 'https://x.test/1.png', resourceType: 'IMAGE' }],
  });
});

test('who has read up to a hidden notice stands at the next older message', () => {
  const message = (id: string, readUserIds: number[], messageType = 'SIMPLE_MESSAGES') =>
    ({ id, readUserIds, messageType }) as MessageRecord;
  // Readers 2 and 3 are gathered from the two hidden notices and put before reader 4. The gathered
  // list is then emptied, so the message after that gets none of them.
  const messages = [
    message('new', []),
    message('reaction', [2], 'NOTIFICATION_REACTION_MESSAGE'),
    message('mention', [3], 'NOTIFICATION_MENTION_MESSAGE'),
    message('read', [4]),
    message('old', []),
  ];
  expect(getMessagesToShow(messages).map(({ id, readUserIds }) => [id, readUserIds])).toEqual([
    ['new', []],
    ['read', [2, 3, 4]],
    ['old', []],
  ]);
});
