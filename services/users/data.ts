import { lockOf } from '../accounts/accounts.ts';
import type { FollowStatus, ReportRequest } from '../generated.ts';
import { Table } from '../table.ts';
import type { World } from '../world.ts';

/** `userId` follows `followingId`, or has asked to. */
export type FollowRow = {
  id: number;
  userId: number;
  followingId: number;
  followStatus: Exclude<FollowStatus, 'NONE'>;
  createdAt: string;
};

/** `userId` has blocked `blockedId`. */
type BlockRow = { id: number; userId: number; blockedId: number; createdAt: string };

type ReportRow = ReportRequest & { id: number; userId: number; createdAt: string };

export const userTables = () => ({
  follows: new Table<FollowRow>(),
  blocks: new Table<BlockRow>(),
  reports: new Table<ReportRow>(),
});

export const findFollow = (world: World, userId: number | undefined, followingId: number | undefined) =>
  world.follows.find((row) => row.userId === userId && row.followingId === followingId);

export const follows = (world: World, userId: number | undefined, followingId: number) =>
  findFollow(world, userId, followingId)?.followStatus === 'ACCEPTED';

/** Whether either of the two has blocked the other. */
export const isBlockBetween = (world: World, one: number | undefined, other: number) =>
  world.blocks
    .all()
    .some(
      ({ userId, blockedId }) =>
        (userId === one && blockedId === other) || (userId === other && blockedId === one),
    );

/** Whether somebody can be found and read: a verified account that is open and has a name. */
export const isAvailable = (world: World, id: number) => {
  const account = world.accounts.get(id);
  return !!account?.name && account.isVerified && !lockOf(account);
};
