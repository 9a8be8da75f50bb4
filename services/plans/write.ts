/*
 * Turns requests to create, update and delete plans into changes of the stored rows. Both writing
 * mutations first pass what was sent through readVisits and readPlan, which throw at the first
 * value out of bounds, and touch the data only after that, so a refused request leaves the plan as
 * it was. Updating and deleting begin with needOwn, which lets only the owner through.
 */
import { signedIn } from '../accounts/sessions.ts';
import { pickGiven, readName } from '../contributions/input.ts';
import type { Resolvers, TaskRequest, UpdatePlanRequest } from '../generated.ts';
import { targetOf } from '../places/data.ts';
import { needPlace } from '../places/visible.ts';
import { Refusal } from '../refusal.ts';
import type { Context } from '../world.ts';
import { addPlan, setVisits, type PlanRow, type Visit } from './data.ts';

const MAX_DAYS = 30;
const MAX_PLACES_A_DAY = 10;

function check(isRight: boolean) {
  if (!isRight) throw new Refusal('BAD_REQUEST');
}

/** A place that has been closed or hidden since may stay in a plan that has it already. */
function readVisit(context: Context, task: TaskRequest, known: Visit[]): Visit {
  const { taskDate, beginTime, note, taskType, ...ids } = task;
  const target = targetOf(ids);
  // Exactly one place id must be non-null: none or two are refused. The target!.kind and target!
  // below rest on this.
  check(Object.values(ids).filter((id) => id != null).length === 1);
  check(!taskType || taskType === target!.kind);
  check(!beginTime || /^\d\d:\d\d$/.test(beginTime));
  const { kind, id } = target!;
  const isKnown = known.some((visit) => targetOf(visit)?.kind === kind && targetOf(visit)?.id === id);
  if (!isKnown) needPlace(context, kind, id);
  return { ...ids, taskType: kind, taskDate, beginTime: beginTime ?? undefined, note: note ?? undefined };
}

function readVisits(context: Context, tasks: TaskRequest[], totalDay: number, known: Visit[] = []) {
  const counts = new Map<string, number>();
  for (const { taskDate } of tasks) {
    // Days count from 0, as text: in a plan of 3 days '0' to '2' pass and '3' is refused.
    check(/^\d+$/.test(taskDate) && Number(taskDate) < totalDay);
    counts.set(taskDate, (counts.get(taskDate) ?? 0) + 1);
  }
  check([...counts.values()].every((count) => count <= MAX_PLACES_A_DAY));
  return tasks.map((task) => readVisit(context, task, known));
}

/** What was sent of all but the visits; null takes a date or the price away. */
function readPlan(input: UpdatePlanRequest): Partial<PlanRow> {
  const { planName, totalDay, status, accessType, price, startDate, endDate } = input;
  check(totalDay == null || (totalDay >= 0 && totalDay <= MAX_DAYS));
  check(price == null || price >= 0);
  check([startDate, endDate].every((date) => !date || !Number.isNaN(Date.parse(date))));
  const { name } = readName({ name: planName });
  // A false condition spreads no key, so Object.assign in updatePlan keeps the stored value.
  // totalDay is tested against null because 0 is allowed and would otherwise be dropped.
  return {
    ...(name && { planName: name }),
    ...(totalDay != null && { totalDay }),
    ...(status && { status }),
    ...(accessType && { accessType }),
    ...pickGiven(input, ['price', 'currencyId', 'startDate', 'endDate']),
  };
}

function needOwn(context: Context, id: number) {
  const viewer = signedIn(context);
  const plan = context.world.plans.need(id);
  if (plan.userId !== viewer.id) throw new Refusal('PERMISSION_DENIED');
  return plan;
}

export const planWriteResolvers: Resolvers = {
  Mutation: {
    createPlan(_, { data: input }, context) {
      const { id: userId } = signedIn(context);
      const { planName, totalDay, taskLists } = input;
      const visits = readVisits(context, taskLists ?? [], totalDay);
      const row = { planName, totalDay, status: 'COMPLETED', accessType: 'PUBLIC' } as const;
      const createdAt = new Date().toISOString();
      // Later spreads win: a sent status or accessType replaces the default, while userId and
      // createdAt come last.
      return addPlan(context.world, { ...row, ...readPlan(input), userId, createdAt }, visits);
    },
    updatePlan(_, { planId, data: input }, context) {
      const plan = needOwn(context, planId);
      const changes = readPlan(input);
      const { taskLists } = input;
      // A missing list leaves the visits alone, but an empty one is truthy and goes on to
      // setVisits. A new totalDay counts at once: a plan going from 3 to 5 days may take a visit
      // on day '4' in the same request.
      const visits =
        taskLists && readVisits(context, taskLists, changes.totalDay ?? plan.totalDay, plan.tasks);
      Object.assign(plan, changes);
      if (visits) setVisits(plan, visits);
      return plan;
    },
    deletePlan: (_, { planId }, context) => context.world.plans.delete(needOwn(context, planId).id),
  },
};
