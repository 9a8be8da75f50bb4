import type { OpUnitType } from 'dayjs';
import { dayjs, readDate, type DateInput } from './dayjs';
import { isNilOrEmpty } from './isNilOrEmpty';

export const isSameDay = (a: DateInput, b: DateInput = new Date()) => readDate(a).isSame(readDate(b), 'day');

export const isToday = (date: DateInput) => isSameDay(date);
export const isYesterday = (date: DateInput) => dayjs().subtract(1, 'day').isSame(readDate(date), 'day');
export const isTomorrow = (date: DateInput) => dayjs().add(1, 'day').isSame(readDate(date), 'day');

export const compareDay = (a: DateInput, b: DateInput, unit: OpUnitType = 'day') =>
  readDate(a).isSame(readDate(b), unit);

/** The first day of the week follows the language. */
export const isInThisWeek = (date: DateInput) => dayjs().isSame(readDate(date), 'week');
export const isInThisYear = (date: DateInput) => dayjs().isSame(readDate(date), 'year');

/** The current month of any year. */
export const isInMonth = (date: DateInput) => readDate(date).month() === dayjs().month();

export const isMorning = (date: DateInput) => {
  const hour = readDate(date).hour();
  return hour > 6 && hour < 18;
};

export const isSunDay = (date: DateInput) => readDate(date).day() === 0;

/** Friday counts too: hotels charge its night as one of the weekend. */
export const isWeekend = (date: DateInput) => [0, 5, 6].includes(readDate(date).day());

type PricedDay = { date: DateInput; price: number };

export const specialDay = (date: DateInput, days?: readonly PricedDay[] | null) => {
  const entry = days?.find((day) => isSameDay(day.date, date));
  return { isSpecialDay: !!entry, price: entry?.price };
};

export const isDayOff = (date: DateInput, days?: readonly { date: DateInput }[] | null) =>
  !!days?.some((day) => isSameDay(day.date, date));

/** Whether the numbers of days and nights fit together: they differ by one at most. */
export const dayNightChecker = (days?: number | string | null, nights?: number | string | null) => {
  if (isNilOrEmpty(days) || isNilOrEmpty(nights)) return isNilOrEmpty(days) && isNilOrEmpty(nights);
  return Math.abs(Number(days) - Number(nights)) <= 1;
};

/** The row of a month's calendar in which a day stands; `month` runs from 1 to 12. */
export const getRowOfDayCalendar = ({ year, month, day }: { year: number; month: number; day: number }) => {
  const firstWeekday = new Date(year, month - 1, 1).getDay();
  return Math.floor(day / 7) + ((day % 7) - 1 > 6 - firstWeekday ? 1 : 0);
};
