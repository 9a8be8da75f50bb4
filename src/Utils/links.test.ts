import { Config } from '@/Config';
import { EVENT } from '@/Config/events';
import { links } from '@/Device/links';
import { pageReader } from '@/Device/pageReader';
import { sharing } from '@/Device/sharing';
import { listenToEvent } from './eventBus';
import { getDomain, getFaviconURL, getPostIdFromURL, gotoPhoneCall, openBrowser } from './links';
import { createRegex } from './wording';

beforeEach(() => {
  Config.DOMAIN_WEB = 'https://tavuro.app';
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['https://tavuro.app/post/12', 12],
  ['look: https://www.tavuro.app//post//12?a=1', 12],
  ['tavuro.app/post/12', 12],
  ['https://tavuro.app/post/', undefined],
  ['https://tavuroxapp/post/12', undefined],
  ['https://nottavuro.app/post/12', undefined],
  ['https://evil.com/?to=tavuro.app/post/12', undefined],
  ['https://tavuro.app/post/0', undefined],
  ['', undefined],
])('%s links to post %p', (text, id) => expect(getPostIdFromURL(text)).toBe(id));

test.each([
  ['https://WWW.Example.com:80/a', 'Example.com'],
  ['http://user@example.com/a@b', 'example.com'],
  ['https://evil.example?x@facebook.com', 'evil.example'],
  ['https://evil.example/x@facebook.com', 'evil.example'],
  ['https://evil.example\\@facebook.com', 'evil.example'],
  ['https://facebook.com@evil.example', 'evil.example'],
  [undefined, ''],
])('%p lies on %p', (address, domain) => expect(getDomain(address)).toBe(domain));

test('a site without an icon at the icon service shows its own, if any', async () => {
  const head = jest.spyOn(pageReader, 'head').mockResolvedValue(null);
  expect(await getFaviconURL('https://a.com/?x=1&sz=9')).toBeUndefined();
  expect(head.mock.calls.map(([url]) => url)).toEqual([
    expect.stringContaining('domain=a.com&sz=256'),
    'https://a.com/favicon.ico',
  ]);
});

test.each([
  ['example.com/a', ['https://example.com/a']],
  ['http://example.com', ['http://example.com']],
  ['javascript:alert(1)', []],
  ['tel:113', []],
  ['', []],
])('the browser gets %s as %j', async (address, opened) => {
  const open = jest.spyOn(links, 'openBrowser').mockResolvedValue(true);
  await openBrowser(address);
  expect(open.mock.calls.flat()).toEqual(opened);
});

test('a page that is still open gives way once, and videos pause meanwhile', async () => {
  const open = jest.spyOn(links, 'openBrowser').mockResolvedValue(false);
  const close = jest.spyOn(links, 'closeBrowser').mockReturnValue();
  const pause = jest.fn();
  const stop = listenToEvent(EVENT.PLAY_VIDEO, pause);
  await openBrowser('https://example.com');
  await Promise.resolve();
  stop();
  expect([open.mock.calls.length, close.mock.calls.length, pause.mock.calls]).toEqual([2, 1, [['']]]);
});

test.each([
  [true, []],
  [false, ['0236 123']],
])('a number is copied only where no calls can be made (%s)', async (canCall, copied) => {
  jest.spyOn(links, 'call').mockResolvedValue(canCall);
  const copy = jest.spyOn(sharing, 'copy').mockResolvedValue(true);
  await gotoPhoneCall('0236 123');
  expect(copy.mock.calls.flat()).toEqual(copied);
});

test('a name is looked for letter by letter', () => {
  expect('an A+ (B) trip'.replace(createRegex('A+ (B)'), '*')).toBe('an * trip');
  expect(createRegex('A+').test('AAA')).toBe(false);
  expect(createRegex('').test('any text')).toBe(false);
});
