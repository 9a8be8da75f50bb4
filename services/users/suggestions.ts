import { signedIn } from '../accounts/sessions.ts';
import type { Context, World } from '../world.ts';
import { findFollow, follows, isAvailable, isBlockBetween } from './data.ts';

/** People worth following: those whom the viewer's people follow, the most followed first. */
export function suggestUsers(context: Context, ignored: number[]) {
  const { world } = context;
  const { id: viewerId } = signedIn(context);
  const accepted = world.follows.where(({ followStatus }) => followStatus === 'ACCEPTED');
  const known = accepted.filter(({ userId }) => userId === viewerId).map(({ followingId }) => followingId);
  // Whoever follows nobody yet gets the people that everybody follows.
  const voices = known.length ? accepted.filter(({ userId }) => known.includes(userId)) : accepted;
  const votes = new Map<number, number>();
  for (const { followingId } of voices) votes.set(followingId, (votes.get(followingId) ?? 0) + 1);
  return [...votes]
    .filter(
      ([id]) =>
        id !== viewerId &&
        !ignored.includes(id) &&
        !findFollow(world, viewerId, id) &&
        !isBlockBetween(world, viewerId, id) &&
        isAvailable(world, id),
    )
    .toSorted(([oneId, one], [otherId, other]) => other - one || oneId - otherId)
    .map(([id]) => world.accounts.need(id));
}

/** People to write to: those with a tie to the viewer, friends first. */
export function relatedUsers(world: World, viewerId: number) {
  const ties = world.follows.where(
    (row) => row.followStatus === 'ACCEPTED' && (row.userId === viewerId || row.followingId === viewerId),
  );
  const ids = new Set(ties.map((row) => (row.userId === viewerId ? row.followingId : row.userId)));
  const isFriend = (id: number) => follows(world, viewerId, id) && follows(world, id, viewerId);
  return [...ids]
    .filter((id) => isAvailable(world, id) && !isBlockBetween(world, viewerId, id))
    .toSorted((one, other) => Number(isFriend(other)) - Number(isFriend(one)))
    .map((id) => world.accounts.need(id));
}
