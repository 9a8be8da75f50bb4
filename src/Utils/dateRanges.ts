import { DATE_RANGE_STATUS, TIME_STATUS } from '@/Config/dates';
import { readDate, type DateInput } from './dayjs';

/** Days as numbers to compare; a missing or unreadable date is before and after nothing. */
const toDay = (date: DateInput) => readDate(date).startOf('day').valueOf();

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
  if (readDate(time).isBefore(readDate(start))) return TIME_STATUS.AVAILABLE;
  return readDate(time).isAfter(readDate(end || start)) ? TIME_STATUS.OUT_OF_DATE : TIME_STATUS.DURING;
};

/** Whether `b` lies before the minute of `a`. */
export const checkOutdated = (a: DateInput, b: DateInput) =>
  readDate(b).isBefore(readDate(a).startOf('minute'));
