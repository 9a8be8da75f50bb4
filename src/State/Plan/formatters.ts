import { MAX_PLAN_DAY } from '@/Config/plans';
import { ACCESS_TYPE } from '@/Config/posts';
import type { ServerPlan } from '@/Services/documents';
import { getImageFromMediaContent } from '@/Utils/images';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';
import { mapV2 } from '@/Utils/lists';

import { formatTasks, getTaskImage, sortTaskFromServer } from './tasks';

/** How many tasks of a shared plan its post shows. */
const PREVIEW_TASKS = 3;

export const formatPlan = (plan: ServerPlan, enteringIndex = 0) => {
  // Plans made before there was a choice have none.
  const accessType = plan.accessType || ACCESS_TYPE.PUBLIC;
  const image = getImageFromMediaContent(plan.mediaContents);
  return {
    id: plan.id,
    userId: plan.userId,
    name: plan.planName,
    content: plan.note,
    startDate: plan.startDate,
    endDate: plan.endDate,
    totalDay: plan.totalDay,
    totalLocations: plan.tasks?.length ?? 0,
    accessType,
    status: plan.status,
    price: plan.price,
    currencyId: plan.currencyId,
    image: getTaskImage(plan.tasks?.[0]),
    picture: image.url,
    pictureBlur: image.urlBlur,
    tasks: formatTasks(plan),
    enteringIndex,
  };
};
export type PlanRecord = ReturnType<typeof formatPlan>;
export type PlanPreviewRecord = Omit<PlanRecord, 'endDate'>;

/** The plan as a post shows it: the first tasks, and no more days than they take. */
export const formatPlanPost = (
  plan?: ServerPlan | null,
  enteringIndex = 0,
): PlanPreviewRecord | undefined => {
  if (!plan || isNilOrEmpty(plan)) return undefined;
  const { endDate, ...record } = formatPlan(plan, enteringIndex);
  const tasks = sortTaskFromServer(plan.tasks).slice(0, PREVIEW_TASKS);
  const lastDay = Number.parseInt(tasks[PREVIEW_TASKS - 1]?.taskDate ?? '', 10);
  const isWithin = lastDay >= 0 && lastDay < (plan.totalDay ?? MAX_PLAN_DAY);
  const totalDay = isWithin ? lastDay + 1 : plan.totalDay;
  return { ...record, content: '', tasks: formatTasks({ tasks, totalDay, startDate: plan.startDate }) };
};

/** A page of plans: the plans by id, and what a list keeps of them. */
export const formatListPlan = (plans?: ServerPlan[] | null) => ({
  planList: mapV2(plans, ({ id }, animationIndex) => ({ id, animationIndex })),
  planJson: Object.fromEntries(mapV2(plans, (plan) => [plan.id, formatPlan(plan)])) as Record<
    number,
    PlanRecord
  >,
});
export type PlanListState = ReturnType<typeof formatListPlan>;
