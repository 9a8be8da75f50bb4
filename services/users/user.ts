import { lockOf } from '../accounts/accounts.ts';
import type { AccountRow } from '../accounts/data.ts';
import type { Resolvers } from '../generated.ts';
import { showMediaById } from '../media/data.ts';
import { profilePosts } from '../posts/visible.ts';
import type { Context, World } from '../world.ts';
import { findFollow } from './data.ts';

/** One user's relation to another as a list: empty, or the one record. */
export function showFollow(world: World, userId: number | undefined, followingId: number) {
  const row = findFollow(world, userId, followingId);
  return row ? [row] : [];
}

export const countFollowers = (world: World, id: number) =>
  world.follows.where((row) => row.followingId === id && row.followStatus === 'ACCEPTED').length;

export const countFollowings = (world: World, id: number) =>
  world.follows.where((row) => row.userId === id && row.followStatus === 'ACCEPTED').length;

export const showLabel = ({ label }: AccountRow) => (label ? JSON.stringify(label) : null);

/** Nobody reads the name of an account that is closed. */
export const showName = (account: AccountRow) => (lockOf(account) ? null : (account.name ?? null));

/** People sign in with their e-mail: it is nobody else's business. */
export const showUsername = ({ id, email }: AccountRow, _: object, { viewer }: Context) =>
  viewer?.id === id ? (email ?? null) : null;

export const userResolvers: Resolvers = {
  User: {
    name: showName,
    username: showUsername,
    avatar: ({ avatarId }, _, { world }: Context) => showMediaById(world, avatarId),
    label: showLabel,
    followStatus: ({ id }, _, { world, viewer }) => findFollow(world, viewer?.id, id)?.followStatus ?? 'NONE',
    followings: ({ id }, _, { world, viewer }) => showFollow(world, viewer?.id, id),
    totalFollower: ({ id }, _, { world }) => countFollowers(world, id),
    totalPost: ({ id }, _, context) => profilePosts(context, id).length,
  },
};
