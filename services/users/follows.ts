import { signedIn } from '../accounts/sessions.ts';
import type { FollowFilter, FollowSearchFilter, Resolvers } from '../generated.ts';
import { byTime, matches, page } from '../list.ts';
import { Refusal } from '../refusal.ts';
import type { Context } from '../world.ts';
import { findFollow, follows, isAvailable, isBlockBetween, type FollowRow } from './data.ts';
import { suggestUsers } from './suggestions.ts';
import { tell } from './tell.ts';

/** The people on one side of the follows that a search finds. */
function searchPeople(
  { world, viewer }: Context,
  rows: FollowRow[],
  side: 'userId' | 'followingId',
  filter: FollowSearchFilter | null | undefined,
) {
  const found = byTime(rows, filter?.order)
    .map((row) => world.accounts.need(row[side]))
    .filter(
      ({ id, name }) =>
        isAvailable(world, id) && !isBlockBetween(world, viewer?.id, id) && matches(name, filter?.q),
    );
  return page(found, filter ?? {});
}

/** Nobody sees the lists of somebody who has blocked them. */
function checkBlock({ world, viewer }: Context, id: number) {
  if (isBlockBetween(world, viewer?.id, id)) throw new Refusal('PERMISSION_DENIED');
}

function listRequests(
  context: Context,
  side: 'userId' | 'followingId',
  filter: FollowFilter | null | undefined,
) {
  const { id } = signedIn(context);
  const rows = context.world.follows.where((row) => row[side] === id && row.followStatus === 'REQUESTED');
  return page(byTime(rows, filter?.order), filter ?? {});
}

const done = { success: true };
const notThere = { success: false, message: 'OBJECT_NOT_FOUND' };

export const followResolvers: Resolvers = {
  Query: {
    findFollowerByUserId(_, { targetUserId, filter }, context) {
      checkBlock(context, targetUserId);
      const rows = context.world.follows.where(
        (row) => row.followingId === targetUserId && row.followStatus === 'ACCEPTED',
      );
      return searchPeople(context, rows, 'userId', filter);
    },
    findFollowingByUserId(_, { targetUserId, filter }, context) {
      checkBlock(context, targetUserId);
      const rows = context.world.follows.where(
        (row) => row.userId === targetUserId && row.followStatus === 'ACCEPTED',
      );
      return searchPeople(context, rows, 'followingId', filter);
    },
    findFollowerRequestByUserId: (_, { filter }, context) => listRequests(context, 'followingId', filter),
    findFollowingRequestByUserId: (_, { filter }, context) => listRequests(context, 'userId', filter),
    findUserSuggestForFollowV2: (_, { filter }, context) =>
      page(suggestUsers(context, filter.ignoreUserIds ?? []), { limit: filter.limit }),
    getFollow: (_, { filter }, context) =>
      findFollow(context.world, signedIn(context).id, filter?.where?.followingId ?? undefined) ?? null,
    /** Those who follow the viewer and are followed back. */
    findFriendByUserId(_, { filter }, context) {
      const { world } = context;
      const { id } = signedIn(context);
      const rows = world.follows.where(
        (row) => row.userId === id && row.followStatus === 'ACCEPTED' && follows(world, row.followingId, id),
      );
      return searchPeople(context, rows, 'followingId', filter);
    },
  },
  Mutation: {
    followUser(_, { followingId }, context) {
      const { world } = context;
      const { id } = signedIn(context);
      world.accounts.need(followingId);
      if (followingId === id) throw new Refusal('BAD_REQUEST');
      checkBlock(context, followingId);
      if (!findFollow(world, id, followingId)) {
        const createdAt = new Date().toISOString();
        world.follows.add({ userId: id, followingId, followStatus: 'REQUESTED', createdAt });
        tell(world, [followingId], 'FOLLOW_USER', id);
      }
      return done;
    },
    unFollowUser(_, { followingId }, context) {
      const row = findFollow(context.world, signedIn(context).id, followingId);
      if (row) context.world.follows.delete(row.id);
      return done;
    },
    acceptFollow(_, { followingId }, context) {
      const { id } = signedIn(context);
      const row = findFollow(context.world, followingId, id);
      if (!row) return notThere;
      if (row.followStatus !== 'ACCEPTED') tell(context.world, [followingId], 'ACCEPTED_FOLLOW', id);
      row.followStatus = 'ACCEPTED';
      return done;
    },
    rejectFollower(_, { followingId }, context) {
      const row = findFollow(context.world, followingId, signedIn(context).id);
      if (!row) return notThere;
      context.world.follows.delete(row.id);
      return done;
    },
  },
  Follow: {
    user: ({ userId }, _, { world }) => world.accounts.get(userId) ?? null,
    following: ({ followingId }, _, { world }) => world.accounts.get(followingId) ?? null,
    followed: ({ userId }, _, { world, viewer }) => follows(world, viewer?.id, userId),
  },
};
