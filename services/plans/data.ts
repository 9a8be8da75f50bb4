import type { AccessType, PlaceKind, PlanStatus } from '../generated.ts';
import type { PlaceLink } from '../places/data.ts';
import { visiblePlace } from '../places/visible.ts';
import { Refusal } from '../refusal.ts';
import { Table } from '../table.ts';
import { follows, isBlockBetween } from '../users/data.ts';
import type { Context, World } from '../world.ts';

/** A visit to one place. */
export type Visit = PlaceLink & {
  taskType: PlaceKind;
  /** The day as text, the first is 0. */
  taskDate: string;
  /** HH:mm */
  beginTime?: string;
  note?: string;
};
export type TaskRow = Visit & { id: number; index: number };

export type PlanRow = {
  id: number;
  userId: number;
  createdAt: string;
  planName: string;
  note?: string;
  accessType: AccessType;
  status: PlanStatus;
  totalDay: number;
  startDate?: string;
  endDate?: string;
  price?: number;
  currencyId?: number;
  tasks: TaskRow[];
};

export const planTables = () => ({ plans: new Table<PlanRow>() });

/** Replaces all visits of a plan. No plan has a thousand, so their ids are their own among all plans. */
export function setVisits(plan: PlanRow, visits: Visit[]) {
  plan.tasks = visits.map((visit, index) => ({ ...visit, index, id: plan.id * 1000 + index }));
}

export function addPlan({ plans }: World, row: Omit<PlanRow, 'id' | 'tasks'>, visits: Visit[]) {
  const plan = plans.add({ ...row, tasks: [] });
  setVisits(plan, visits);
  return plan;
}

export function canReadPlan({ world, viewer }: Context, plan: PlanRow) {
  if (viewer?.id === plan.userId) return true;
  if (plan.status === 'DRAFT' || plan.accessType === 'PRIVATE') return false;
  if (isBlockBetween(world, viewer?.id, plan.userId)) return false;
  return plan.accessType === 'PUBLIC' || follows(world, viewer?.id, plan.userId);
}

/** A plan if the viewer may see it; for all others there is none. */
export function visiblePlan(context: Context, id: number | undefined) {
  const plan = context.world.plans.get(id);
  return plan && canReadPlan(context, plan) ? plan : undefined;
}

export function needPlan(context: Context, id: number) {
  const plan = visiblePlan(context, id);
  if (!plan) throw new Refusal('OBJECT_NOT_FOUND');
  return plan;
}

/** What stands for a plan: the first sight with a picture, or else any place. */
export function pictureOf(context: Context, { tasks }: PlanRow) {
  const places = tasks.flatMap((task) => visiblePlace(context, task) ?? []);
  const pictured = places.filter(({ mediaIds }) => mediaIds.length);
  return (pictured.find(({ kind }) => kind === 'WHERE') ?? pictured[0])?.mediaIds[0];
}
