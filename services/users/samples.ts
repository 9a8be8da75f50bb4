import { PEOPLE } from '../accounts/samples.ts';
import type { World } from '../world.ts';

const HOUR = 3600_000;

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

const { main, partner } = PEOPLE;

// How the accounts stand to the main user. The one number in two lists has asked to follow back.
const friends = [partner, ...range(4, 34)];
const onlyFollowers = range(35, 37);
const onlyFollowed = range(38, 40);
const asking = range(40, 51);
const asked = range(52, 56);
const blocked = range(57, 72);
const suggested = range(73, 97);

/** Ordinary accounts without a tie to the main user. */
const strangers = range(115, 150);

/** Who writes the sample posts: friends of the main user and others by turns. */
export const WRITERS = friends.flatMap((id, index) => [
  id,
  index % 2 ? strangers[index]! : suggested[index % 25]!,
]);

export function seedUsers(world: World) {
  let hours = 0;
  const createdAt = () => new Date(world.start - (hours += 7) * HOUR).toISOString();
  const follow = (userId: number, followingId: number, followStatus: 'ACCEPTED' | 'REQUESTED' = 'ACCEPTED') =>
    world.follows.add({ userId, followingId, followStatus, createdAt: createdAt() });

  // The newest first.
  for (const id of asking) follow(id, main, 'REQUESTED');
  for (const id of asked) follow(main, id, 'REQUESTED');
  for (const id of [...friends, ...onlyFollowers]) follow(id, main);
  for (const id of [...friends, ...onlyFollowed]) follow(main, id);
  for (const id of blocked) world.blocks.add({ userId: main, blockedId: id, createdAt: createdAt() });
  world.blocks.add({ userId: PEOPLE.hostile, blockedId: main, createdAt: createdAt() });

  // Friends of friends are the ones worth suggesting.
  suggested.forEach((id, index) => {
    for (const step of [0, 5, 11]) follow(friends[(index + step) % friends.length]!, id);
  });
  for (const id of strangers) {
    follow(id, PEOPLE.official);
    for (const step of [1, 4, 9]) follow(id, strangers[(id + step) % strangers.length]!);
  }
}
