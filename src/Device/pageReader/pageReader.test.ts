import { URL as PhoneURL } from 'whatwg-url-minimum';

import { readPreview } from './metadata';
import { publicAddress } from './publicAddress';

test.each([
  'file:///etc/passwd',
  'ftp://tavuro.test/',
  'https://me:secret@tavuro.test/',
  'http://localhost:4000/',
  'http://127.0.0.1/',
  'http://2130706433/',
  'http://0x7f.1/',
  'http://10.0.0.1/',
  'http://172.20.1.1/',
  'http://192.168.1.1/admin',
  'http://169.254.169.254/latest/meta-data',
  'http://100.100.1.1/',
  'http://[::1]/',
  'http://[::ffff:192.168.1.1]/',
  'http://[fd00::1]/',
  'http://router/',
  'http://printer.local./',
  'no address',
])('never reads %s', (address) => {
  expect(publicAddress(address)).toBeNull();
});

test.each(['https://tavuro.test/a?b=1', 'http://8.8.8.8/', 'http://172.32.0.1/', 'http://[2606:4700::1]/'])(
  'reads %s',
  (address) => {
    expect(publicAddress(address)?.href).toBe(address);
  },
);

test.each(['http://127.0.0.①/', 'http://router.ｌocal/'])(
  'a phone, which reads addresses with less care than a browser, keeps away from %s too',
  (address) => {
    const spy = jest.spyOn(globalThis, 'URL').mockImplementation((...given) => new PhoneURL(...given) as URL);
    expect(publicAddress(address)).toBeNull();
    expect(spy).toHaveBeenCalled();
    spy.mockRestore();
  },
);

test('a redirect is judged by where it leads', () => {
  expect(publicAddress('/next', 'https://tavuro.test/a')?.href).toBe('https://tavuro.test/next');
  expect(publicAddress('//192.168.0.1/', 'https://tavuro.test/a')).toBeNull();
});

test('a page is told by its own meta data', () => {
  const html = `<html><head><title>Plain title</title>
    <META content='H&#7897;i An &amp; "phố cổ"' property=og:title>
    <meta name="description" content="Old &lt;town&gt;
      by the river"/>
    <meta property="og:image" content="/a.jpg?x=1&amp;y=2"><meta property="og:image:width" content="1200">`;
  expect(readPreview(html, 'https://tavuro.test/pages/1')).toEqual({
    title: 'Hội An & "phố cổ"',
    description: 'Old <town> by the river',
    image: { url: 'https://tavuro.test/a.jpg?x=1&y=2', width: 1200, height: undefined },
    link: 'https://tavuro.test/pages/1',
  });
});

test('a page without meta data gives its title; a picture that is no web address is left out', () => {
  const html = `<title>Only &unknown; this</title><meta property="og:image" content="javascript:alert(1)">`;
  expect(readPreview(html, 'https://tavuro.test/')).toEqual({
    title: 'Only &unknown; this',
    description: '',
    link: 'https://tavuro.test/',
  });
});

test('a hostile page does not hold up the app', () => {
  const started = Date.now();
  for (const piece of ['<meta ', '<title ', '<meta "', "<meta a='", 'a', '"', '&', ' ', '<meta a = ']) {
    readPreview(`<meta ${piece.repeat(500_000 / piece.length)}`, 'https://tavuro.test/');
  }
  expect(Date.now() - started).toBeLessThan(2000);
});
