import { signedIn } from '../accounts/sessions.ts';
import type { Resolvers } from '../generated.ts';
import { Refusal } from '../refusal.ts';

export const reportResolvers: Resolvers = {
  Mutation: {
    createReport(_, { input }, context) {
      const { id: userId } = signedIn(context);
      const targets = Object.entries(input).filter(([field, id]) => field.startsWith('target') && id != null);
      if (targets.length !== 1) throw new Refusal('BAD_REQUEST');
      context.world.reports.add({ ...input, userId, createdAt: new Date().toISOString() });
      return true;
    },
  },
};
