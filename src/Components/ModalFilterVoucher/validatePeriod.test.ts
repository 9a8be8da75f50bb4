/*
 * Checks which message each field gets for a pair of days, with the clock held at noon on 5 March
 * 2026.
 */
import { setLocale } from '@/Locales';

import { validatePeriod } from './validatePeriod';

beforeAll(() => setLocale('en'));
// `Date` counts months from 0, so 2 is March.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 5, 12) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['', '', {}],
  ['05/03/2026', '', {}],
  ['05/03/2026', '05/03/2026', {}],
  ['04/03/2026', '', { startTime: 'Invalid date' }],
  ['06/03/2026', '05/03/2026', { endTime: 'Invalid date' }],
  ['', '06/03/2026', { startTime: 'Required', endTime: 'Invalid date' }],
  ['5/3/2026', '', { startTime: 'Invalid format' }],
])('from "%s" until "%s"', (startTime, endTime, messages) => {
  expect(validatePeriod({ startTime, endTime })).toEqual(messages);
});
