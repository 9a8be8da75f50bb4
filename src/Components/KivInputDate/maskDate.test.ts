/*
 * Checks the mask on text typed letter by letter and on single changes such as pasting and
 * deleting.
 */
import { maskDate } from './maskDate';

/**
 * Each result is the former text of the next letter, just as the form feeds it back.
 */
const type = (letters: string) =>
  [...letters].reduce((text, letter) => maskDate(text + letter, 'DD/MM/YYYY', text), '');

test.each([
  ['0503', '05/03'],
  ['05032024', '05/03/2024'],
  ['5/3/2024', '05/03/2024'],
  ['05.03.2024/', '05/03/2024'],
  ['0503202499', '05/03/2024'],
  ['/x5', '5'],
])('typing "%s" gives "%s"', (letters, text) => {
  expect(type(letters)).toBe(text);
});

// Shortened texts get no leading zero, otherwise "0/03/2024" would turn into "00/03/2024" while
// the day is being corrected.
test.each([
  ['a pasted date', '5/3/2024', '', '05/03/2024'],
  ['the last digit', '05/', '05/0', '05/'],
  ['a digit of the day', '0/03/2024', '05/03/2024', '0/03/2024'],
  ['the whole day', '/03/2024', '05/03/2024', '/03/2024'],
])('%s: "%s" after "%s" gives "%s"', (_, text, former, masked) => {
  expect(maskDate(text, 'DD/MM/YYYY', former)).toBe(masked);
});
