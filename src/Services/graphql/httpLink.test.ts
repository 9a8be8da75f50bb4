/*
 * Sends queries through the app's client over a replaced fetch and checks what the caller is
 * rejected with. Each test first sets answer, then ask sends one query and hands the failure back
 * as a value, so that matchers can look at its kind and at the log-outs counted on the way.
 */
import { ServerError } from '@apollo/client/errors';
import { gql } from '@apollo/client';

import { LineFailure } from '@/Utils/lineFailure';
import { setStoreHandle } from '@/Utils/storeHandle';

import { AuthService } from '../logout';
import { client } from './client';

jest.mock('@/Device/notifications', () => ({ notifications: {} }));

const refusal = (message: string) => JSON.stringify({ errors: [{ message }], data: null });
const JSON_TYPE = 'application/json';

/**
 * A function, because the body of a Response can be read only once, and because a lost line has to
 * throw. The async fetch below turns that throw into a rejection, as a real one would.
 */
let answer: () => Response;
const logout = jest.fn();
globalThis.fetch = async () => answer();
setStoreHandle({ getState: () => ({ profile: { token: 'good' } }), dispatch: () => undefined });

// The login screen is opened well after the answer: that wait must not outlive the tests.
jest.useFakeTimers();
beforeEach(() => {
  logout.mockClear();
  AuthService.logout = logout;
});

/**
 * Resolves to undefined when the query succeeds, so an unexpected success fails the matchers
 * instead of passing unseen.
 */
const ask = () =>
  client.query({ query: gql('query getThings { a }') }).then(
    () => undefined,
    (error: unknown) => error,
  );

test.each([
  [400, 'INVALID_TOKEN', 1],
  [403, 'ACCOUNT_HAS_BEEN_BLOCKED', 1],
  [500, 'OBJECT_NOT_FOUND', 0],
])('a refusal with status %i is read like any other: %s, %i log-outs', async (status, code, logOuts) => {
  answer = () => new Response(refusal(code), { status, headers: { 'content-type': JSON_TYPE } });
  expect(await ask()).toMatchObject({ errors: [{ message: code }] });
  expect(logout).toHaveBeenCalledTimes(logOuts);
});

test.each<[string, () => Response, unknown]>([
  [
    'a lost line',
    () => {
      throw new TypeError('Failed to fetch');
    },
    LineFailure,
  ],
  [
    'the log-in page of a network',
    () => new Response('<html>', { headers: { 'content-type': 'text/html' } }),
    LineFailure,
  ],
  [
    'the page of a proxy whose service is down',
    () => new Response('<html>', { status: 502, headers: { 'content-type': 'text/html' } }),
    ServerError,
  ],
])('%s is told apart', async (_name, given, kind) => {
  answer = given;
  expect(await ask()).toBeInstanceOf(kind);
});
