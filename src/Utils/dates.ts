import { FORMAT_DATE_TIME_NUMBER, FORMAT_ONLY_MONTH_YEAR } from '@/Config/dates';
import { FORMAT_DATE } from '@/Constants/dateFormats';

import { dayjs, readDate, type DateInput } from './dayjs';
import { joinRange } from './textFormat';

/** Empty for a missing date and for a text that is none. */
export const formatDate = (date: DateInput, pattern = FORMAT_ONLY_MONTH_YEAR, inputFormat?: string) => {
  const read = dayjs(date, inputFormat);
  return date && read.isValid() ? read.format(pattern) : '';
};

export const formatDateUTC = (date: DateInput, pattern: string = FORMAT_DATE(), inputFormat?: string) => {
  const read = dayjs.utc(date, inputFormat);
  return date && read.isValid() ? read.format(pattern) : '';
};

export const formatToday = (pattern: string) => formatDate(new Date(), pattern);

/** The dates of an activity: one date when it starts and ends on the same day, or when only one is known. */
export const formatDateActivity = (start: DateInput, end: DateInput) => {
  const days = [start, end].map((date) => formatDate(date, FORMAT_DATE_TIME_NUMBER));
  return joinRange([...new Set(days)].filter(Boolean));
};

/** UTC text of the start or the end of a local day; without a date the end of today. */
export const formatUTC = (date?: DateInput, isStart = false) =>
  (date && isStart ? dayjs(date).startOf('day') : dayjs(date || undefined).endOf('day')).toISOString();

/**
 * The day that a plan or a voucher names. Phones send it as its first or last moment where they are: 1 May in
 * Việt Nam begins as "04-30T17:00Z", which is 30 April in Europe, and yet 1 May is meant.
 */
export const readSentDay = (moment: DateInput) => {
  const read = readDate(moment);
  const start = read.second() === 59 ? read.subtract(1, 'day').endOf('second').add(1, 'ms') : read;
  if (start.isSame(start.startOf('day'))) return start;
  // Midnight of another time zone. Half a day later it is that day in UTC too, from Hawaii to New Zealand.
  return dayjs(start.utc().add(13, 'hour').format('YYYY-MM-DD'));
};

export const formatSentDay = (moment: DateInput, pattern: string) => {
  const day = readSentDay(moment);
  return day.isValid() ? day.format(pattern) : '';
};

// The server stores days without a time zone: the local day is written as if its clock showed UTC.
const FIRST_MOMENT = 'YYYY-MM-DD[T00:00:00.000Z]';
const LAST_MOMENT = 'YYYY-MM-DD[T23:59:59.999Z]';

export const getStartAndEndDateUTC = (date: DateInput, inputFormat?: string) => {
  const day = dayjs(date, inputFormat);
  return { startDate: day.format(FIRST_MOMENT), endDate: day.format(LAST_MOMENT) };
};

export const getStartAndEndMonthUTC = (date: DateInput, inputFormat?: string) => {
  const day = dayjs(date, inputFormat);
  return {
    startMonth: day.startOf('month').format(FIRST_MOMENT),
    endMonth: day.endOf('month').format(LAST_MOMENT),
  };
};

/** UTC text of the day of one date at the hour and minute of another. */
export const mixDateAndTime = (date: DateInput, time: DateInput) => {
  const clock = dayjs(time);
  return dayjs(date).startOf('day').hour(clock.hour()).minute(clock.minute()).toISOString();
};
