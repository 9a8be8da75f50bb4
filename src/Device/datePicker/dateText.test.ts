import { fromText, toText } from './dateText';

const base = new Date(2024, 0, 31, 18, 45);

test.each([
  ['date', '2024-02-29', new Date(2024, 1, 29, 18, 45)],
  ['date', '0987-03-05', new Date(987, 2, 5, 18, 45)],
  ['time', '07:05', new Date(2024, 0, 31, 7, 5)],
] as const)('a %s field with %s is read in the own time zone and written back', (mode, text, date) => {
  expect(fromText(text, mode, base)).toEqual(date);
  expect(toText(date, mode)).toBe(text);
});

test.each(['', '2024', 'a-b-c'])('"%s" is no date yet', (text) => {
  expect(fromText(text, 'date', base)).toBeNull();
});
