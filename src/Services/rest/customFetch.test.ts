import { setStoreHandle } from '@/Utils/storeHandle';
import { customFetch } from './customFetch';

jest.mock('@/Config/endpoints', () => ({
  AUTH_SERVICE: 'https://tavuro.test/auth',
  MESSAGES_IP: 'https://tavuro.test/messages',
  MEDIA_CONTENTS_IP: 'https://media.tavuro.test',
  END_POINT: 'https://tavuro.test/graphql',
  TIME_OUT_REQUEST: 25000,
}));

const fetch = jest.spyOn(globalThis, 'fetch');

beforeEach(() => {
  fetch.mockReset().mockResolvedValue(new Response(null, { status: 204 }));
  setStoreHandle({ getState: () => ({ profile: { token: 'secret' } }), dispatch: () => undefined });
});

test.each([
  ['https://tavuro.test/messages/translation?q=a', true],
  ['https://media.tavuro.test', true],
  ['https://media.tavuro.test.example.com/', false],
  ['https://example.com/?from=https://tavuro.test/messages', false],
])('%s gets the token: %s', async (url, isSigned) => {
  await customFetch(url);
  const headers = fetch.mock.calls[0][1]?.headers as Record<string, string>;
  expect(headers.Authorization).toBe(isSigned ? 'Bearer secret' : undefined);
});

test('a failure status throws the response', async () => {
  const response = new Response('', { status: 404 });
  fetch.mockResolvedValue(response);
  await expect(customFetch('https://example.com')).rejects.toBe(response);
});

test('a request without an answer is aborted', async () => {
  fetch.mockImplementation(
    (_, options) =>
      new Promise((_resolve, reject) =>
        options?.signal?.addEventListener('abort', () => reject(new Error('aborted'))),
      ),
  );
  await expect(customFetch('https://example.com', { timeout: 5 })).rejects.toThrow('aborted');
});
