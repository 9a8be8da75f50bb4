import { signedIn } from '../accounts/sessions.ts';
import { tellBlockStatus } from '../chat/live.ts';
import type { Resolvers } from '../generated.ts';
import { byTime, matches, page } from '../list.ts';
import { Refusal } from '../refusal.ts';
import { findFollow } from './data.ts';

export const blockResolvers: Resolvers = {
  Query: {
    findUserBlockByUserId(_, { filter }, context) {
      const { world } = context;
      const { id } = signedIn(context);
      const own = byTime(
        world.blocks.where(({ userId }) => userId === id),
        filter?.order,
      );
      const blocked = own.map(({ blockedId }) => world.accounts.need(blockedId));
      return page(
        blocked.filter(({ name }) => matches(name, filter?.q)),
        filter ?? {},
      );
    },
  },
  Mutation: {
    /** Also ends what ties the two together, in both directions. */
    blockUser(_, { id }, context) {
      const { world } = context;
      const viewer = signedIn(context);
      world.accounts.need(id);
      if (id === viewer.id) throw new Refusal('BAD_REQUEST');
      const isBlocked = world.blocks.find((row) => row.userId === viewer.id && row.blockedId === id);
      if (!isBlocked)
        world.blocks.add({ userId: viewer.id, blockedId: id, createdAt: new Date().toISOString() });
      for (const follow of [findFollow(world, viewer.id, id), findFollow(world, id, viewer.id)])
        if (follow) world.follows.delete(follow.id);
      tellBlockStatus(world, viewer.id, id);
      return true;
    },
    unblockUser(_, { id }, context) {
      const viewer = signedIn(context);
      const { world } = context;
      const row = world.blocks.find(({ userId, blockedId }) => userId === viewer.id && blockedId === id);
      if (row) world.blocks.delete(row.id);
      tellBlockStatus(world, viewer.id, id);
      return true;
    },
  },
};
