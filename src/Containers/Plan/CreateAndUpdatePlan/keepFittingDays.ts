import type { Fit } from '@/HOOK/formValues';
import { formatTaskListToSubmit, type LocationAddedList } from '@/State/CreatePlan';
import { isEqual } from '@/Utils/isEqual';

import type { PlanValues } from './values';

const DAYS = new Set(['totalDay', 'startDate', 'endDate', 'locationAddedList', 'aside']);

/** Pictures and names of places may change without the plan. */
const read = (name: string, value: unknown) =>
  name === 'locationAddedList' ? formatTaskListToSubmit(value as LocationAddedList) : value;

/**
 * What was changed of the days belongs together. It comes back only to a plan that still has those that it started
 * from, or has the changes already: places that were added on another phone since would go without a word.
 */
export const keepFittingDays: Fit<PlanValues> = ({ changes, from }, start) => {
  const isFitting = [from, changes].some((held) =>
    Object.entries(held).every(
      ([name, value]) =>
        !DAYS.has(name) || isEqual(read(name, value), read(name, start[name as keyof PlanValues])),
    ),
  );
  if (isFitting) return changes;
  return Object.fromEntries(Object.entries(changes).filter(([name]) => !DAYS.has(name)));
};
