import { MessageServiceApi } from '@/Services/rest';

import { startStore } from '../testStore';
import { MessageActions as A } from '.';

const SLOW = 100;
const { timeout } = MessageServiceApi.api;
beforeEach(() => {
  MessageServiceApi.api.timeout = SLOW / 5;
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_, { signal } = {}) =>
      new Promise((resolve, reject) => {
        const answer = setTimeout(() => resolve(new Response('[]')), SLOW);
        const abort = () => {
          clearTimeout(answer);
          reject(new Error('aborted'));
        };
        if (signal?.aborted) abort();
        signal?.addEventListener('abort', abort);
      }),
  );
});
afterEach(() => {
  MessageServiceApi.api.timeout = timeout;
  jest.restoreAllMocks();
});

const open = () => {
  const store = startStore({});
  return (more: object) =>
    new Promise<boolean>((resolve) => {
      const callback = (error?: unknown) => resolve(!error);
      store.dispatch(A.getMessagesRequest({ conversationCode: 'c', callback, ...more }));
    });
};

test('on a slow line a page gives up early, the way to a quoted message does not', async () => {
  const ask = open();
  expect([await ask({}), await ask({ toId: 'old' })]).toEqual([false, true]);
});

test('pages do not wait for a way that was given up', async () => {
  const ask = open();
  const controller = new AbortController();
  const jump = ask({ toId: 'old', controller });
  const other = ask({ toId: 'other' });
  controller.abort();
  expect(await Promise.all([jump, other])).toEqual([false, true]);
  expect(fetch).toHaveBeenCalledTimes(2);
});
