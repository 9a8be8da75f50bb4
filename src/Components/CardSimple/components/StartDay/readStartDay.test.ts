/*
 * Checks how day texts are read in two languages, with and without a year, and that 31/2/2024 is
 * refused rather than rolled into March.
 */
import { setDateLocale } from '@/Utils/dateLocale';

import { readStartDay } from './readStartDay';

test.each([
  ['en', '5/3/2024', ['March', '05', '2024']],
  ['en', '5/3', ['March', '05', undefined]],
  ['vi', '29/2', ['Tháng 2', '29', undefined]],
  ['en', 'soon', undefined],
  ['en', '31/2/2024', undefined],
] as const)('%s: %s', (language, text, lines) => {
  setDateLocale(language);
  const read = readStartDay(text);
  expect(read ? [read.month, read.day, read.year] : undefined).toEqual(lines);
});
