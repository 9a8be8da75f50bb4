/*
 * Covers the date helpers together: formatting, day comparisons, ranges, durations and relative
 * times. All of them are measured against one frozen moment, Thursday 14 May 2026 at 10:30 local
 * time, and against a language that is set anew before each test. Dates are mostly built from
 * local parts, so that the expected days hold in whatever time zone the tests run.
 */
import { setLocale } from '@/Locales';
import { getDateRangeStatus, isInRange, checkOutdated, formatStatusTime } from './dateRanges';
import {
  formatDate,
  formatDateActivity,
  formatDateUTC,
  formatUTC,
  getStartAndEndDateUTC,
  mixDateAndTime,
} from './dates';
import {
  dayNightChecker,
  getRowOfDayCalendar,
  isDayOff,
  isInMonth,
  isInThisWeek,
  isMorning,
  isSunDay,
  isToday,
  isTomorrow,
  isYesterday,
  specialDay,
} from './dayChecks';
import { dayjs } from './dayjs';
import { secondToTime, getTimeCountToShow } from './durations';
import { formatConversationTimeList, getFromNowWithFormatLanguage } from './relativeTimes';

// A Thursday
const NOW = new Date(2026, 4, 14, 10, 30);
beforeEach(() => {
  // Helpers that ask for the present moment themselves get NOW, so "today" is fixed.
  jest.useFakeTimers({ now: NOW });
  // The language is shared state, and some tests switch to 'vi'; without this reset it would leak
  // into the next ones.
  setLocale('en');
});
afterEach(() => jest.useRealTimers());

/**
 * A negative number of seconds gives a moment in the future.
 */
const ago = (seconds: number) => new Date(NOW.getTime() - seconds * 1000);

// Units are cut, not rounded: 13 days are still 1 week. A moment in the future reads like one just
// past.
test.each([
  ['en', 90, '1 minute'],
  ['en', 2 * 3600, '2 hours'],
  ['en', 13 * 86400, '1 week'],
  ['en', 400 * 86400, '1 year'],
  ['vi', 3 * 86400, '3 ngày'],
  ['en', 0.4, 'A few seconds'],
  ['en', -500, 'A few seconds'],
] as const)('in %s %d seconds ago reads "%s"', (language, seconds, text) => {
  setLocale(language);
  expect(getFromNowWithFormatLanguage(ago(seconds)).toLowerCase()).toBe(text.toLowerCase());
});

test('the age of what is no date is the text itself', () =>
  expect(getFromNowWithFormatLanguage('no date')).toBe('no date'));

// The text grows coarser with age: the clock for today, then 'Yesterday', the weekday within this
// week, and the full date before that.
test.each([
  [new Date(2026, 4, 14, 0, 5), '00 : 05'],
  [new Date(2026, 4, 13, 23, 59), 'Yesterday'],
  [new Date(2026, 4, 11, 8, 0), 'Monday'],
  [new Date(2026, 3, 2, 8, 0), '04/02/2026'],
  [null, ''],
])('a conversation of %s shows %s', (date, text) => expect(formatConversationTimeList(date)).toBe(text));

test('dates keep their day, missing and unreadable ones are empty', () => {
  expect(formatDate('31-12-2026', 'YYYY-MM-DD', 'DD-MM-YYYY')).toBe('2026-12-31');
  expect([formatDate(null), formatDate(''), formatDate('no date')]).toEqual(['', '', '']);
  // Both ends format to the same text, and the set of days keeps it once.
  expect(formatDateActivity(new Date(2026, 4, 1, 8), new Date(2026, 4, 1, 20))).toBe('05/01/2026');
  // The word joiner and the no-break space keep the second date on the same line as the hyphen.
  expect(formatDateActivity(new Date(2026, 4, 1), new Date(2026, 4, 3))).toBe(
    '05/01/2026 -\u2060\u00A005/03/2026',
  );
});

// The date library takes undefined for now, which would make a missing date today; `readDate`
// passes null instead, and an invalid date matches nothing.
test.each([undefined, null, ''])('a missing date (%p) is not today', (date) => {
  expect([isToday(date), isInThisWeek(date), checkOutdated(NOW, date)]).toEqual([false, false, false]);
  expect(formatDateActivity(date, date)).toBe('');
  expect(formatDateActivity(date, new Date(2026, 4, 1))).toBe('05/01/2026');
});

test('the local day is sent as if its clock showed UTC', () => {
  const lateEvening = new Date(2026, 4, 14, 23, 30);
  const day = { startDate: '2026-05-14T00:00:00.000Z', endDate: '2026-05-14T23:59:59.999Z' };
  // Here the local day is only labelled with Z, so the text is the same in each time zone;
  // `formatUTC` below really converts, hence the expected values made with `toISOString`.
  expect(getStartAndEndDateUTC(lateEvening)).toEqual(day);
  expect(formatUTC()).toBe(new Date(2026, 4, 14, 23, 59, 59, 999).toISOString());
  expect(formatUTC(lateEvening, true)).toBe(new Date(2026, 4, 14).toISOString());
  // The day comes from the first date and 23:30 from the second; the first one's 3 o'clock is
  // dropped.
  expect(mixDateAndTime(new Date(2026, 0, 2, 3), lateEvening)).toBe(
    new Date(2026, 0, 2, 23, 30).toISOString(),
  );
});

// LEFT means that today lies before the start, RIGHT that it lies after the end. Both ends count
// as inside. Without dates each comparison is with NaN and fails, which leaves undefined.
test.each([
  ['2026-05-10', '2026-05-14', true, 'IN_RANGE'],
  ['2026-05-14', '2026-05-20', true, 'IN_RANGE'],
  ['2026-05-15', '2026-05-20', false, 'OUT_LEFT_RANGE'],
  ['2026-05-01', '2026-05-13', false, 'OUT_RIGHT_RANGE'],
  [undefined, undefined, false, undefined],
])('today against %s to %s', (start, end, isInside, status) => {
  expect(isInRange({ startOfRange: start, endOfRange: end })).toBe(isInside);
  expect(getDateRangeStatus({ dateRange: { start, end } })).toBe(status);
});

test('what has no end is over once it began', () => {
  expect(formatStatusTime(NOW, ago(60))).toBe('OUT OF DATE');
  expect(formatStatusTime(NOW, ago(60), ago(-60))).toBe('DURING');
  expect(formatStatusTime(NOW, ago(-60))).toBe('AVAILABLE');
  // Only the minute counts: 10:30:00 is not before 10:30, but 10:29:59 is.
  expect([checkOutdated(NOW, NOW), checkOutdated(NOW, ago(1))]).toEqual([false, true]);
});

test('neighbouring days are told apart by the calendar, not by hours', () => {
  // This is 34 hours and 29 minutes ago and the next one 34 hours and 31 minutes; midnight between
  // them makes the difference.
  expect(isYesterday(new Date(2026, 4, 13, 0, 1))).toBe(true);
  expect(isYesterday(new Date(2026, 4, 12, 23, 59))).toBe(false);
  expect(isTomorrow(dayjs(NOW).add(1, 'day').endOf('day').toDate())).toBe(true);
});

// 59.6 rounds up to a full minute instead of showing 60 seconds, and hours appear only once there
// are some.
test.each([
  [59.6, '01:00'],
  [3600, '01:00:00'],
  [-5, '00:00'],
  [Number.NaN, ''],
])('%p seconds are %s', (seconds, text) => expect(secondToTime(seconds)).toBe(text));

test('small rules of trips and calendars', () => {
  expect(getTimeCountToShow(3725)).toBe('01:02:05.100');
  // Both numbers missing fit together, one missing does not; 3 days go with 2 nights, but not with
  // 5.
  expect([
    dayNightChecker('', null),
    dayNightChecker(3, ''),
    dayNightChecker(3, '2'),
    dayNightChecker(3, 5),
  ]).toEqual([true, false, true, false]);
  // May 2026 begins on a Friday: the 3rd already stands in the second row.
  expect([2, 3, 9, 31].map((day) => getRowOfDayCalendar({ year: 2026, month: 5, day }))).toEqual([
    0, 1, 1, 5,
  ]);
});

// Morning runs from 7:00 up to 17:59, and `isInMonth` ignores the year, so May 2020 holds.
test.each([
  [isMorning, new Date(2026, 4, 14, 7), new Date(2026, 4, 14, 6, 59)],
  [isMorning, new Date(2026, 4, 14, 17, 59), new Date(2026, 4, 14, 18)],
  [isInMonth, new Date(2020, 4, 1), new Date(2026, 3, 30)],
  [isSunDay, new Date(2026, 4, 17), new Date(2026, 4, 16)],
])('%p holds for %s and not for %s', (holds, date, other) =>
  expect([holds(date), holds(other)]).toEqual([true, false]),
);

test('a special day counts from morning to night', () => {
  const days = [{ date: new Date(2026, 8, 2), price: 90 }];
  const [evening, nextDay] = [new Date(2026, 8, 2, 23), new Date(2026, 8, 3)];
  expect(specialDay(evening, days)).toEqual({ isSpecialDay: true, price: 90 });
  expect(specialDay(nextDay, days)).toEqual({ isSpecialDay: false, price: undefined });
  expect([isDayOff(evening, days), isDayOff(nextDay, days), isDayOff(evening, null)]).toEqual([
    true,
    false,
    false,
  ]);
});

// The default pattern is worked out at each call, so the switch of language shows at once. At
// 23:30 UTC a clock further east already shows 1 January.
test('a date in UTC is read and written there, in the pattern of the language', () => {
  const date = '2026-12-31T23:30:00.000Z';
  expect(formatDateUTC(date)).toBe('2026.12.31');
  setLocale('vi');
  expect([formatDateUTC(date), formatDateUTC(null)]).toEqual(['31.12.2026', '']);
});
