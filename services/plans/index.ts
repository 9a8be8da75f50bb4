/*
 * Serves plans and their visits, and joins these resolvers with the writing ones and the sample
 * data. Both queries go through `canReadPlan`: one plan that the viewer may not read is refused as
 * not found, while in a list it is left out. Pictures and locations come from the visited places,
 * again only those that the viewer may see.
 */
import { signedIn } from '../accounts/sessions.ts';
import type { Resolvers } from '../generated.ts';
import { byTime, page } from '../list.ts';
import { showMediaById } from '../media/data.ts';
import { placeMembers } from '../places/fields.ts';
import { visiblePlace } from '../places/visible.ts';
import type { Domain } from '../world.ts';
import { canReadPlan, needPlan, pictureOf } from './data.ts';
import { seedPlans } from './samples.ts';
import { planWriteResolvers } from './write.ts';

const { where, food, drink, stay } = placeMembers;

const resolvers: Resolvers = {
  Query: {
    getPlanById: (_, { id }, context) => needPlan(context, id),
    /** Gives the viewer's own plans when no user is named. */
    getPlanByUserId(_, { filter, targetUserId }, context) {
      // The session is asked only when no user is named.
      const ownerId = targetUserId ?? signedIn(context).id;
      const wanted = filter?.where?.status;
      // Unreadable plans go before paging, so they take no room on a page.
      const found = context.world.plans.where(
        (plan) =>
          plan.userId === ownerId && (!wanted || plan.status === wanted) && canReadPlan(context, plan),
      );
      return page(byTime(found, filter?.order), filter ?? {});
    },
  },
  PlanWithRelationGraphql: {
    mediaContents: (plan, _, context) => showMediaById(context.world, pictureOf(context, plan)),
  },
  TaskWithRelationGraphql: {
    where,
    food,
    drink,
    stay,
    indexDate: ({ taskDate }) => Number(taskDate),
    location: (task, _, context) => visiblePlace(context, task)?.location ?? null,
  },
};

export const plans: Domain = { seed: seedPlans, resolvers: [resolvers, planWriteResolvers] };
