import { DATE_RANGE_STATUS, TIME_STATUS } from '@/Config/dates';
import { dayjs, type DateInput } from './dayjs';

/** Days as numbers to compare; a missing or unreadable date is before and after nothing. */
const toDay = (date: DateInput) => (date ? dayjs(date).startOf('day').valueOf() : Number.NaN);

/** Whole days, both ends included. */
export const isInRange = ({
  dateToCheck = new Date(),
  startOfRange,
  endOfRange,
}: {
  dateToCheck?: DateInput;
  startOfRange: DateInput;
  endOfRange: DateInput;
}) => toDay(dateToCheck) >= toDay(startOfRange) && toDay(dateToCheck) <= toDay(endOfRange);

export const getDateRangeStatus = ({
  inputDate = new Date(),
  dateRange: { start, end } = {},
}: {
  inputDate?: DateInput;
  dateRange?: { start?: DateInput; end?: DateInput };
}): DATE_RANGE_STATUS | undefined => {
  const day = toDay(inputDate);
  if (isInRange({ dateToCheck: inputDate, startOfRange: start, endOfRange: end }))
    return DATE_RANGE_STATUS.IN_RANGE;
  if (day < toDay(start)) return DATE_RANGE_STATUS.OUT_LEFT_RANGE;
  if (day > toDay(start)) return DATE_RANGE_STATUS.OUT_RIGHT_RANGE;
  return undefined;
};

/** The state of something that lasts from `start` to `end`; without an end it is over once it began. */
export const formatStatusTime = (time: DateInput, start: DateInput, end?: DateInput): TIME_STATUS => {
  if (dayjs(time).isBefore(start)) return TIME_STATUS.AVAILABLE;
  return dayjs(time).isAfter(end || start) ? TIME_STATUS.OUT_OF_DATE : TIME_STATUS.DURING;
};

/** Whether `b` lies before the minute of `a`. */
export const checkOutdated = (a: DateInput, b: DateInput) => dayjs(b).isBefore(dayjs(a).startOf('minute'));
