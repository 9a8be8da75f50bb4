import { FORMAT_DATE_IN_CREATE_PLAN, MAX_LOCATION_BY_DAY } from '@/Config/plans';
import {
  formatLocationFromLocationAddedJson,
  getAddedLocationJsonFromLocationList,
  readTotalDay,
  sortLocationAddedByHour,
  type LocationAddedJson,
  type LocationAddedList,
} from '@/State/CreatePlan';
import { dayjs } from '@/Utils/dayjs';

import type { PlanValues } from './values';

/** A whole date of the form, or nothing while it is being typed. */
export const readDay = (text: string) => {
  const day = dayjs(text, FORMAT_DATE_IN_CREATE_PLAN, true);
  return day.isValid() ? day : undefined;
};

/** The last day of a plan that begins on the first: each of the two follows from the other. */
const moveDay = (text: string, days: number) =>
  readDay(text)?.add(days, 'day').format(FORMAT_DATE_IN_CREATE_PLAN);

export const changeDate = (
  name: 'startDate' | 'endDate',
  text: string,
  totalDay: string,
): Partial<PlanValues> => {
  if (!text) return { startDate: '', endDate: '' };
  if (!readDay(text)) return { [name]: text };
  const days = readTotalDay(totalDay);
  if (days === 0) return { startDate: text, endDate: text, totalDay: '1' };
  return name === 'startDate'
    ? { startDate: text, endDate: moveDay(text, days - 1) }
    : { endDate: text, startDate: moveDay(text, 1 - days) };
};

/** The end that a plan of this many days has, if it has a beginning. */
export const getEndDate = ({ startDate, totalDay }: Pick<PlanValues, 'startDate' | 'totalDay'>) => {
  const days = readTotalDay(totalDay);
  return days > 0 ? moveDay(startDate, days - 1) : undefined;
};

/**
 * The list for another number of days. The places of the days that go are laid aside, and come back from there
 * when the number rises again: it may only have been mistyped.
 */
export const changeTotalDay = (
  list: LocationAddedList,
  aside: LocationAddedJson,
  totalDay: string | number,
) => {
  const days = { ...aside, ...getAddedLocationJsonFromLocationList(list) };
  const count = readTotalDay(totalDay);
  return {
    list: formatLocationFromLocationAddedJson(days, count),
    aside: Object.fromEntries(
      Object.entries(days).filter(([day]) => Number(day) >= count),
    ) as LocationAddedJson,
  };
};

/** A draft may be saved without a number of days; it has as many as its places need. */
export const getDraftDays = (aside: LocationAddedJson, totalDay: string) =>
  readTotalDay(totalDay) > 0 ? totalDay : String(Math.max(0, ...Object.keys(aside).map(Number)) + 1);

export const countDays = (list: LocationAddedList) => list.filter(({ isMilestone }) => isMilestone).length;

/**
 * A place goes to the day where it is dropped, and there it stands by its hour. Above the first day is nowhere.
 * Nothing is returned when that day is full.
 */
export const moveTask = (list: LocationAddedList, from: number, to: number) => {
  const row = list[from];
  if (to === 0 || !row || row.isMilestone) return list;
  const moved = list.filter((other) => other !== row);
  moved.splice(to, 0, row);
  const day = moved.slice(0, to).filter(({ isMilestone }) => isMilestone).length - 1;
  const ofDay = getAddedLocationJsonFromLocationList(moved)[day] ?? [];
  if (day !== row.milestone && ofDay.length > MAX_LOCATION_BY_DAY) return undefined;
  return sortLocationAddedByHour(moved, countDays(list));
};
