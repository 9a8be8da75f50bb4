import { networkInfo } from './networkInfo';

test('the address is asked of the named pages only, and kept', async () => {
  const ask = jest.spyOn(globalThis, 'fetch');
  expect(await networkInfo.getIPV4Address()).toBe('');
  expect(ask).not.toHaveBeenCalled();

  ask.mockImplementation(async () => new Response('You come from 203.0.113.7.'));
  networkInfo.sourceWebs = ['https://address.test'];
  expect([await networkInfo.getIPV4Address(), await networkInfo.getIPV4Address()]).toEqual([
    '203.0.113.7',
    '203.0.113.7',
  ]);
  expect(ask).toHaveBeenCalledTimes(1);
});
