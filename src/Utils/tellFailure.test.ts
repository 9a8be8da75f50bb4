/*
 * Feeds `tellFailure` one failure of each kind and compares the English messages that reach the
 * flash host. Comparing the whole list also proves that a failure is told once, and a
 * `QuietFailure` not at all.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { setLocale } from '@/Locales';

import { setAppFlashHost } from './flashMessage';
import { LineFailure } from './lineFailure';
import { QuietFailure, tellFailure } from './tellFailure';

/**
 * The code travels as the message of the first GraphQL error, where `tellFailure` looks for it.
 */
const refused = (message: string) => new CombinedGraphQLErrors({ errors: [{ message }] });
/**
 * Without a message `data` is undefined. The reply then counts as answered but without a code, so
 * it gets the general words and not those for a lost connection.
 */
const reply = (status: number, message?: string) => ({
  ok: false,
  status,
  data: message && { error: { message } },
});

test.each<[string, unknown, string[]]>([
  ['no connection', new LineFailure(), ["Can't connect to the network"]],
  [
    'no answer of a REST service',
    { ok: false, failure: new LineFailure() },
    ["Can't connect to the network"],
  ],
  ['a token whose renewal got no answer', refused('EXPIRED_ACCESS_TOKEN'), ["Can't connect to the network"]],
  ['a fault of our own', new TypeError('x is undefined'), ['Something went wrong. Please try again.']],
  ['a code in a plain error', new Error('USER_NOT_FOUND'), ['Content is not available']],
  ['something that is gone', refused('OBJECT_NOT_FOUND'), ['Content is not available']],
  ['a right that is missing', refused('PERMISSION_DENIED'), ['Something went wrong. Please try again.']],
  ['a code with words', reply(400, 'EXPIRED_CODE'), ['The verification code is expired']],
  ['too many requests', reply(429), ['Something went wrong. Please try again.']],
  ['a broken service', reply(500, 'Internal Server Error'), ['Something went wrong. Please try again.']],
  ['signing out meanwhile', new QuietFailure(), []],
])('%s is told in words', (_case, failure, messages) => {
  setLocale('en');
  const told: (string | undefined)[] = [];
  const leave = setAppFlashHost(({ message }) => told.push(message));
  tellFailure(failure);
  leave();
  expect(told).toEqual(messages);
});
