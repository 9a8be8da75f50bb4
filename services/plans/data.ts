import type { AccessType, PlaceKind, PlanStatus } from '../generated.ts';
import type { PlaceIds } from '../places/data.ts';
import { Table } from '../table.ts';
import { follows, isBlockBetween } from '../users/data.ts';
import type { Context } from '../world.ts';

/** A visit to one place. */
export type TaskRow = PlaceIds & {
  id: number;
  index: number;
  taskType: PlaceKind;
  /** The day as text, the first is 0. */
  taskDate: string;
  /** HH:mm */
  beginTime?: string;
  note?: string;
};

export type PlanRow = {
  id: number;
  userId: number;
  planName: string;
  note?: string;
  accessType: AccessType;
  status: PlanStatus;
  totalDay: number;
  startDate?: string;
  endDate?: string;
  price?: number;
  currencyId?: number;
  mediaId?: number;
  tasks: TaskRow[];
};

export const planTables = () => ({ plans: new Table<PlanRow>() });

export function canReadPlan({ world, viewer }: Context, plan: PlanRow) {
  if (viewer?.id === plan.userId) return true;
  if (plan.status === 'DRAFT' || plan.accessType === 'PRIVATE') return false;
  if (isBlockBetween(world, viewer?.id, plan.userId)) return false;
  return plan.accessType === 'PUBLIC' || follows(world, viewer?.id, plan.userId);
}
