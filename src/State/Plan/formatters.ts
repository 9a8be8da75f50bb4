import { ACCESS_TYPE } from '@/Config/posts';
import type { ItemOf, ServerPlan, ServerRegion } from '@/Services/documents';
import { getImageFromMediaContent } from '@/Utils/images';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';
import { mapV2 } from '@/Utils/lists';

import type { ListEntry } from '../keyedList';
import { formatTasks, getTaskImage, type PlanDay } from './tasks';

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
export const toPlanPreview = ({ endDate, ...plan }: PlanRecord): PlanPreviewRecord => {
  const tasks: PlanDay[] = [];
  let left = PREVIEW_TASKS;
  for (const day of plan.tasks) {
    if (left === 0) break;
    const listTask = day.listTask.slice(0, left);
    left -= listTask.length;
    tasks.push({ ...day, listTask });
  }
  return { ...plan, content: '', tasks };
};

export const formatPlanPost = (plan?: ServerPlan | null) =>
  plan && !isNilOrEmpty(plan) ? toPlanPreview(formatPlan(plan)) : undefined;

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
