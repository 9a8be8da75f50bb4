import { FORMAT_DATE_IN_CREATE_PLAN, PLAN_STATUS } from '@/Config/plans';
import { dayjs } from '@/Utils/dayjs';

import type { PlanForm } from './actions';
import { formatTaskListToSubmit } from './rows';

/**
 * What the server gets of a plan's form. `nothing` stands for a price or dates that the form leaves empty: null
 * takes away what the plan had. A date that is half typed is left out.
 */
export const toPlanInput = (form: PlanForm, nothing: null | undefined) => {
  const readDay = (text?: string) => {
    if (!text) return nothing;
    const day = dayjs(text, FORMAT_DATE_IN_CREATE_PLAN, true);
    return day.isValid() ? day.toISOString() : undefined;
  };
  const startDate = readDay(form.startDate);
  return {
    planName: form.planName,
    totalDay: form.totalDay,
    price: form.price ?? nothing,
    currencyId: form.currencyId,
    taskLists: formatTaskListToSubmit(form.locationAddedList),
    status: form.saveDraft ? PLAN_STATUS.DRAFT : PLAN_STATUS.COMPLETED,
    startDate,
    endDate: startDate && readDay(form.endDate),
  };
};
