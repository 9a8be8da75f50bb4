import { MAX_PLAN_DAY } from '@/Config/plans';
import { ACCESS_TYPE } from '@/Config/posts';
import type { ItemOf, ServerPlan, ServerRegion } from '@/Services/documents';
import { getImageFromMediaContent } from '@/Utils/images';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';
import { mapV2 } from '@/Utils/lists';

import type { ListEntry } from '../keyedList';
import { formatTasks, getTaskImage, sortTaskFromServer } from './tasks';

/** How many tasks of a shared plan its post shows. */
const PREVIEW_TASKS = 3;

type SuggestedPlan = ItemOf<ServerRegion['plan']>;

/** What a region, too, tells of its plans. */
const formatCover = (plan: ServerPlan | SuggestedPlan) => {
  const image = getImageFromMediaContent('mediaContents' in plan ? plan.mediaContents : undefined);
  return {
    id: plan.id,
    name: plan.planName,
    startDate: plan.startDate,
    endDate: plan.endDate,
    totalDay: plan.totalDay,
    totalLocations: plan.tasks?.length ?? 0,
    price: plan.price,
    currencyId: plan.currencyId,
    picture: image.url,
    pictureBlur: image.urlBlur,
  };
};

export const formatPlan = (plan: ServerPlan) => ({
  ...formatCover(plan),
  userId: plan.userId,
  content: plan.note,
  // Plans made before there was a choice have none.
  accessType: plan.accessType || ACCESS_TYPE.PUBLIC,
  status: plan.status,
  image: getTaskImage(plan.tasks?.[0]),
  tasks: formatTasks(plan),
});
export type PlanRecord = ReturnType<typeof formatPlan>;
export type PlanPreviewRecord = Omit<PlanRecord, 'endDate'>;

/** The plan as a post shows it: the first tasks, and no more days than they take. */
export const formatPlanPost = (plan?: ServerPlan | null): PlanPreviewRecord | undefined => {
  if (!plan || isNilOrEmpty(plan)) return undefined;
  const { endDate, ...record } = formatPlan(plan);
  const tasks = sortTaskFromServer(plan.tasks).slice(0, PREVIEW_TASKS);
  const lastDay = Number.parseInt(tasks[PREVIEW_TASKS - 1]?.taskDate ?? '', 10);
  const isWithin = lastDay >= 0 && lastDay < (plan.totalDay ?? MAX_PLAN_DAY);
  const totalDay = isWithin ? lastDay + 1 : plan.totalDay;
  return { ...record, content: '', tasks: formatTasks({ tasks, totalDay, startDate: plan.startDate }) };
};

/** The plans by id, and what a list keeps of them. */
const toPlanList =
  <Given extends { id: number }, Plan>(format: (plan: Given) => Plan) =>
  (plans?: Given[] | null) => ({
    planList: mapV2(plans, ({ id }, indexAnimation): ListEntry => ({ id, indexAnimation })),
    planJson: Object.fromEntries(mapV2(plans, (plan) => [plan.id, format(plan)])) as Record<number, Plan>,
  });

export const formatListPlan = toPlanList((plan: ServerPlan) => formatPlan(plan));
/** Of the plans of a region, without what would take the place of a whole plan's days. */
export const formatSuggestedPlans = toPlanList<SuggestedPlan, ReturnType<typeof formatCover>>(formatCover);
export type PlanListState = ReturnType<typeof formatListPlan>;
