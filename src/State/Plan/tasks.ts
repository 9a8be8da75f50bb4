import { CALENDAR_FORMAT_DATE } from '@/Config/dates';
import { LOCATION_KEY, LOCATION_KEY_ID } from '@/Config/places';
import { DEFAULT_TASK_HOUR } from '@/Config/plans';
import type { ServerPlanTask } from '@/Services/documents';
import { readSentDay } from '@/Utils/dates';
import { getImageFromMediaContent } from '@/Utils/images';
import { filterV2 } from '@/Utils/lists';

import { getKeyLocationType } from '../Location/kinds';
import { getFinalAddress } from '../Location/placeTexts';

const TASK_KINDS = ['WHERE', 'FOOD', 'DRINK', 'STAY'] as const;
type TaskIds = { whereId?: number; foodId?: number; drinkId?: number; stayId?: number };

const findTaskKind = ({ taskType }: ServerPlanTask) => TASK_KINDS.find((kind) => kind === taskType);

/** The picture of the place that the task names as its kind. */
export const getTaskImage = (task?: ServerPlanTask) => {
  const kind = task && findTaskKind(task);
  return getImageFromMediaContent(kind && task[LOCATION_KEY[kind]]?.mediaContents?.[0]);
};

export const formatBeginTime = (time?: string | null) => {
  const [, hour, minute] = /^(\d{1,2}):(\d{1,2})/.exec(time ?? '') ?? [];
  return hour && minute ? `${hour.padStart(2, '0')}:${minute.padStart(2, '0')}` : DEFAULT_TASK_HOUR;
};

export const formatTask = (task: ServerPlanTask) => {
  const { key } = getKeyLocationType(task);
  const place = key === LOCATION_KEY.SPA ? undefined : task[key];
  const image = getTaskImage(task);
  const kind = findTaskKind(task);
  const ids: TaskIds = kind ? { [LOCATION_KEY_ID[kind]]: place?.id } : {};
  return {
    id: task.id,
    index: task.index,
    note: task.note,
    locationType: task.taskType,
    beginTime: formatBeginTime(task.beginTime),
    name: place?.name,
    totalReview: place?.totalReview,
    averagePoint: place?.averagePoint,
    minPrice: place?.minPrice,
    maxPrice: place?.maxPrice,
    currencyId: place?.currencyId,
    latitude: place?.location?.latitude,
    longitude: place?.location?.longitude,
    address: getFinalAddress(place?.location),
    /** Also a place that has gone, or that is not there for this user. */
    blocked: !place || !!place.blockedAt,
    picture: image.urlBackground,
    pictureBlur: image.urlBlur,
    ...ids,
  };
};
export type PlanTask = ReturnType<typeof formatTask>;

/** Days that are no plain number come last, in the order in which they first occur. */
const getDayRank = (day?: string | null) =>
  /^(0|[1-9]\d*)$/.test(day ?? '') ? Number(day) : Number.MAX_SAFE_INTEGER;

const compareBeginTime = (a: ServerPlanTask, b: ServerPlanTask) => {
  if (!a.beginTime || !b.beginTime) return Number(!a.beginTime) - Number(!b.beginTime);
  return Number(a.beginTime > b.beginTime) - Number(a.beginTime < b.beginTime);
};

/** Day by day, and by time within a day; tasks without a time end their day. */
export const sortTaskFromServer = (tasks?: ServerPlanTask[] | null) => {
  const days = new Map<string, ServerPlanTask[]>();
  for (const task of filterV2(tasks, Boolean)) {
    const day = String(task.taskDate);
    days.set(day, [...(days.get(day) ?? []), task]);
  }
  return [...days]
    .sort(([a], [b]) => getDayRank(a) - getDayRank(b))
    .flatMap(([, ofDay]) => ofDay.sort(compareBeginTime));
};

/** `name` is the date of the day, empty in a plan without a start. */
export type PlanDay = { name: string; listTask: PlanTask[] };

/** A day number above this is taken for an error of the record. */
const MAX_DAY_NUMBER = 100;

type PlanTasks = { tasks?: ServerPlanTask[] | null; totalDay?: number | null; startDate?: string | null };

export const formatTasks = ({ tasks, totalDay, startDate }: PlanTasks): PlanDay[] => {
  const count = totalDay ?? 0;
  if (!Number.isInteger(count) || count < 1 || (count === 1 && !tasks?.length)) return [];
  const first = startDate ? readSentDay(startDate) : undefined;
  const days = Array.from({ length: count }, (_, day): PlanDay => {
    const name = first?.add(day, 'day').format(CALENDAR_FORMAT_DATE) ?? '';
    return { name, listTask: [] };
  });
  for (const task of sortTaskFromServer(tasks)) {
    const day = Number.parseInt(task.taskDate ?? '', 10);
    if (Number.isNaN(day) || day > MAX_DAY_NUMBER) continue;
    if (!days[day]) break;
    days[day].listTask.push(formatTask(task));
  }
  return days;
};
