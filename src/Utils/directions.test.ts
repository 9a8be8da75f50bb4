/*
 * Checks the map link through a mocked link opener, so nothing really opens: `canOpen` is set by
 * each test, and the first one takes apart the address that `open` received.
 */
import { links } from '@/Device/links';
import { getDirections } from './directions';

// Jest lifts this above the imports, so `getDirections` already gets the mock.
jest.mock('@/Device/links', () => ({ links: { canOpen: jest.fn(), open: jest.fn(async () => true) } }));

const { canOpen, open } = jest.mocked(links);
const destination = { latitude: 16.05, longitude: 108.2 };

test('the link carries only usable points and leaves the caller his parameters', async () => {
  canOpen.mockResolvedValue(true);
  const params = [{ key: 'travelmode', value: 'driving' }];
  // No latitude exceeds 90, so this source must be absent from the query below.
  const source = { latitude: 95, longitude: 108 };
  await getDirections({
    destination,
    source,
    params,
    waypoints: [{ latitude: 1, longitude: 2 }, destination],
  });

  const { pathname, searchParams } = new URL(open.mock.calls[0][0]);
  expect(pathname).toBe('/maps/dir/');
  expect(Object.fromEntries(searchParams)).toEqual({
    api: '1',
    travelmode: 'driving',
    destination: '16.05,108.2',
    waypoints: '1,2|16.05,108.2',
  });
  expect(params).toHaveLength(1);
});

test('a device without a map and browser is a failure', async () => {
  canOpen.mockResolvedValue(false);
  await expect(getDirections({ destination })).rejects.toThrow('Could not open the url: https://');
});
