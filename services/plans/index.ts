import type { Resolvers } from '../generated.ts';
import { showMediaById } from '../media/data.ts';
import { placeMembers } from '../places/fields.ts';
import { visiblePlace } from '../places/visible.ts';
import { seedPlans } from './samples.ts';

const { where, food, drink, stay } = placeMembers;

const resolvers: Resolvers = {
  PlanWithRelationGraphql: {
    mediaContents: ({ mediaId }, _, { world }) => showMediaById(world, mediaId),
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

export const plans = { seed: seedPlans, resolvers: [resolvers] };
