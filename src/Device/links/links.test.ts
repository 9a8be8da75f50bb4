/*
 * Fixes which typed numbers and addresses pass the checks, and in what form.
 */
import { diallerAddress, pageAddress, safeAddress } from './addresses';

// Digits stay wherever they stand, a plus only at the front: "0905;ext=+1" loses its plus but
// keeps the 1.
test.each([
  ['+84 (236) 3-847 333', 'tel:+842363847333'],
  ['0905 123 456', 'tel:0905123456'],
  ['**21*0905123456#', 'tel:210905123456'],
  ['0905;ext=+1', 'tel:09051'],
  ['call me', null],
])('dials %s as %s', (typed, address) => {
  expect(diallerAddress(typed)).toBe(address);
});

// Capitals, outer blanks and line breaks do not hide a scheme: they are gone before it is
// compared.
test.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,x',
  'file:///etc',
  'intent://x',
  'no address',
])('opens nothing for %j', (address) => {
  expect(safeAddress(address)).toBeNull();
  expect(pageAddress(address)).toBeNull();
});

test('a page is a web address, other apps may be opened by name', () => {
  expect(pageAddress(' https://tavuro.test/a b')).toBe('https://tavuro.test/a%20b');
  expect(pageAddress('tel:113')).toBeNull();
  expect(safeAddress('mailto:a@b.test')).toBe('mailto:a@b.test');
});
