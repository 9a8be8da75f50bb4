import { LOCATION_KEY_ID } from '@/Config/places';
import { MAX_PLAN_DAY } from '@/Config/plans';
import type { ServerPlan } from '@/Services/documents';
import { isEqual } from '@/Utils/isEqual';
import { mapV2 } from '@/Utils/lists';

import { makeGoneEntry } from '../keyedList';
import { formatToLocationCard, type PlaceHolder } from '../Location/cards';
import { getKeyLocationType, getPlaceKey } from '../Location/kinds';
import { formatBeginTime } from '../Plan/tasks';
import type { LocationAddedJson, LocationAddedList, MilestoneRow, PlanLocationRow } from './records';

export const isSamePlace = (one: object, other: object) => isEqual(getPlaceKey(one), getPlaceKey(other));

const holdsPlace = (holder: PlaceHolder) => !!holder[getKeyLocationType(holder).key];

const toRow = (holder: PlaceHolder, indexAnimation: number): PlanLocationRow => ({
  ...formatToLocationCard(holder, indexAnimation),
  id: getPlaceKey(holder).id!,
  indexAnimation,
});

/** Hits of a search and bookmarks alike. */
export const formatLocation = (holders?: readonly PlaceHolder[] | null) =>
  mapV2(holders, (holder, index) =>
    holdsPlace(holder) ? toRow(holder, index) : { ...toRow(holder, index), ...makeGoneEntry() },
  );

/** As typed into the form, or as a number. */
export const readTotalDay = (totalDay?: string | number | null) =>
  Math.min(Number.parseInt(String(totalDay), 10) || 0, MAX_PLAN_DAY);

export const getAddedLocationJsonFromLocationList = (list: LocationAddedList = []) => {
  const days: LocationAddedJson = {};
  let day = 0;
  for (const row of list)
    if (row.isMilestone) day = row.milestone;
    else (days[day] ??= []).push(row);
  return days;
};

/** Days after the last one are left out with their places. */
export const formatLocationFromLocationAddedJson = (
  json: LocationAddedJson,
  totalDay?: string | number | null,
): LocationAddedList => {
  const days = Array.from({ length: readTotalDay(totalDay) }, (_, day) => json[day] ?? []);
  if (days.every((rows) => rows.length === 0)) return [];
  return days.flatMap((rows, day): LocationAddedList => {
    const header: MilestoneRow = {
      isMilestone: true,
      listId: `milestone_${day}`,
      milestone: day,
      totalLocation: rows.length,
    };
    // A row that stays where it is stays the same object, and isn't drawn anew.
    return [header, ...rows.map((row) => (row.milestone === day ? row : { ...row, milestone: day }))];
  });
};

const WITHOUT_HOUR = '~';
const compareHours = (
  { hour: one = WITHOUT_HOUR }: PlanLocationRow,
  { hour = WITHOUT_HOUR }: PlanLocationRow,
) => Number(one > hour) - Number(one < hour);

export const sortLocationAddedByHour = (list: LocationAddedList, totalDay?: string | number | null) => {
  const days = Object.entries(getAddedLocationJsonFromLocationList(list));
  const sorted = days.map(([day, rows]) => [day, [...rows].sort(compareHours)]);
  return formatLocationFromLocationAddedJson(Object.fromEntries(sorted) as LocationAddedJson, totalDay);
};

export const formatLocationAddedListFromServer = (
  tasks: ServerPlan['tasks'] | null | undefined,
  totalDay?: number | null,
) => {
  const days: LocationAddedJson = {};
  for (const [position, task] of (tasks ?? []).entries()) {
    const row = toRow(task, position);
    const day = Number.parseInt(task.taskDate ?? '', 10);
    (days[day] ??= []).push({
      ...row,
      // Its place may have gone, or not be there for this user.
      blocked: row.blocked || !holdsPlace(task),
      listId: `${task.id}_${position}`,
      milestone: day,
      hour: formatBeginTime(task.beginTime),
      note: task.note,
    });
  }
  return formatLocationFromLocationAddedJson(days, totalDay);
};

/** The day of a place is where it stands in the list. */
export const formatTaskListToSubmit = (list: LocationAddedList) =>
  Object.entries(getAddedLocationJsonFromLocationList(list)).flatMap(([taskDate, rows]) =>
    rows.map((row) => {
      const { keyId, id } = getPlaceKey(row);
      return {
        beginTime: row.hour,
        note: row.note,
        taskType: row.locationType,
        taskDate,
        ...(keyId !== LOCATION_KEY_ID.SPA && { [keyId]: id }),
      };
    }),
  );
