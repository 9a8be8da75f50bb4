import type { ValueOf } from './valueOf';

// Tokens of the date library; "L" and "LL" follow the language. Others that do stand in `Constants/dateFormats`.
export const FORMAT_DATE_TO_SHOW = 'LL';
export const FORMAT_DATE_TIME_NUMBER = 'L';
export const CALENDAR_FORMAT_DATE = 'YYYY-MM-DD';
export const FORMAT_TIME = 'HH:mm';
export const FORMAT_ONLY_MONTH_YEAR = 'MMMM, YYYY';
export const FORMAT_SHORT_MONTH = 'DD MMM, YYYY';
export const FORMAT_DD_MM_YYYY = 'DD-MM-YYYY';
export const FORMAT_MM_YYYY = 'MM-YYYY';

/** State of an item with a start and an end. */
export const TIME_STATUS = {
  AVAILABLE: 'AVAILABLE',
  DURING: 'DURING',
  OUT_OF_DATE: 'OUT OF DATE',
} as const;
export type TIME_STATUS = ValueOf<typeof TIME_STATUS>;

/** Where a date lies against a range of days. */
export const DATE_RANGE_STATUS = {
  IN_RANGE: 'IN_RANGE',
  OUT_LEFT_RANGE: 'OUT_LEFT_RANGE',
  OUT_RIGHT_RANGE: 'OUT_RIGHT_RANGE',
} as const;
export type DATE_RANGE_STATUS = ValueOf<typeof DATE_RANGE_STATUS>;
