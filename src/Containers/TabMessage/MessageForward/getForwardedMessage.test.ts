/*
 * Checks what getForwardedMessage makes of a post, a text, uploaded pictures and a message of the
 * service, and that it makes nothing without content or a conversation. Each row of the table
 * gives a name, what is shared and the fields expected beside those of the sender.
 */
import { setLocale } from '@/Locales';
import type { MessageRecord } from '@/State/Message';

import { getForwardedMessage, type Shared } from './getForwardedMessage';

// Jest hoists this above the imports, so the sender is already fixed when the tested module loads.
jest.mock('@/Utils/currentUser', () => ({ getCurrentUserInfo: () => ({ id: 1, name: 'Linh' }) }));
// The text of the service message holds several languages; the locale decides that 'Storm' is
// expected.
beforeAll(() => setLocale('en'));

/**
 * The round trip through JSON drops keys that are undefined. A missing message is returned before
 * it, since JSON.parse would throw on undefined.
 */
const forward = (shared: Shared, code = 'c') => {
  const sent = getForwardedMessage(code, shared);
  return sent && JSON.parse(JSON.stringify(sent));
};
const message = (given: Partial<MessageRecord>) => ({ message: given as MessageRecord });
const picture = { url: 'https://a/b.jpeg' };
const isForward = { data: { isForward: true } };

test.each([
  ['a post', { post: { postId: 4 } }, { messageType: 'SHARE_POST_MESSAGE', postId: 4 }],
  [
    'of a text the text alone',
    message({
      messageType: 'SIMPLE_MESSAGES',
      message: 'Hi',
      attachments: [],
      reacted: true,
      data: { replyingMessageId: 'x' },
    }),
    { messageType: 'SIMPLE_MESSAGES', message: 'Hi', ...isForward },
  ],
  [
    'the pictures that were uploaded before',
    message({ messageType: 'ATTACH_FILE_MESSAGE', attachments: [picture] }),
    { messageType: 'ATTACH_FILE_MESSAGE', message: '', attachments: [picture], ...isForward },
  ],
  [
    'of a message of the service what it says to the reader',
    message({ messageType: 'SYSTEM_MESSAGE', message: '{"en":"Storm","vi":"Bão"}' }),
    { messageType: 'SIMPLE_MESSAGES', message: 'Storm', ...isForward },
  ],
])('sends %s', (_what, shared, expected) => {
  // These three differ from run to run, so they are taken out before the comparison and checked on
  // their own.
  const { id, hash, createdAt, ...content } = forward(shared as Shared);
  expect(content).toEqual({ conversationCode: 'c', userId: 1, userName: 'Linh', ...expected });
  expect([id, !!createdAt]).toEqual([hash, true]);
  // The same content sent twice needs two hashes, because the send button finds its message by the
  // hash.
  expect(forward(shared as Shared).hash).not.toBe(hash);
});

test('sends nothing without something to share or a place to send it to', () => {
  expect([forward({}), forward({ post: {} }), forward({ post: { postId: 4 } }, '')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});
