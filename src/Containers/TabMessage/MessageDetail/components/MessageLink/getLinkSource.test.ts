import { getLinkSource } from './getLinkSource';

test.each([
  ['https://www.facebook.com/tavuro', 'Facebook'],
  ['https://m.facebook.com', 'Facebook'],
  ['youtu.be/abc', 'Youtube'],
  ['https://notfacebook.com/', 'notfacebook.com'],
  ['https://facebook.com.evil.example/', 'facebook.com.evil.example'],
  ['https://evil.example?x@facebook.com', 'evil.example'],
  ['https://facebook.com\n.evil.example', 'facebook.com'],
  ['', 'Link'],
  [undefined, 'Link'],
])('%j is called %s', (address, source) => expect(getLinkSource(address)).toBe(source));
