import { findPlace } from '../places/data.ts';
import { isIn } from '../places/filter.ts';
import type { World } from '../world.ts';
import { canReadPlan } from './data.ts';

/** The plans that a region suggests: those that everybody may see and that spend most of their visits there. */
export function suggestedPlans(world: World, adId: number) {
  const shareIn = ({ tasks }: { tasks: object[] }) =>
    tasks.filter((task) => isIn(world, findPlace(world, task)?.location ?? {}, adId)).length / tasks.length;
  return world.plans.where((plan) => canReadPlan({ world }, plan) && shareIn(plan) > 0.5);
}
