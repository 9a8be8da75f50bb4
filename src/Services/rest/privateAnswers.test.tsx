import { MessageServiceApi, setToken } from '.';

test('a phone puts no conversation into its cache on the disk', async () => {
  const cached: string[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    if (!/no-store/.test(JSON.stringify(options?.headers))) cached.push(String(url));
    return { status: 200, headers: { get: () => null }, text: async () => '[]' } as unknown as Response;
  });
  setToken('T');
  expect((await MessageServiceApi.getMessages({ conversationCode: 'c' })).ok).toBe(true);
  expect(cached).toEqual([]);
});
