import { PEOPLE } from '../accounts/samples.ts';
import { allPlaces, placeByName, placeIds } from '../places/data.ts';
import type { World } from '../world.ts';
import type { BookmarkRow } from './data.ts';

const HOUR = 3600_000;
/** More than a page of each. */
const COUNT = 18;

/** What the main user has saved; one place is closed by now, and one post is gone. */
export function seedBookmarks(world: World) {
  const { main } = PEOPLE;
  let hours = 0;
  const save = (target: Partial<BookmarkRow>) =>
    world.bookmarks.add({
      ...target,
      userId: main,
      createdAt: new Date(world.start - (hours += 5) * HOUR).toISOString(),
    });

  const places = allPlaces(world).filter((_, index) => index % 6 === 2);
  for (const place of [placeByName(world, 'Quán ốc Vỉa Hè'), ...places].slice(0, COUNT))
    save(placeIds(place));

  const posts = world.posts.where(
    ({ creatorId, postType, accessType }) =>
      creatorId !== main &&
      accessType === 'PUBLIC' &&
      ['EXPERIENCE', 'REVIEW', 'SHARE_PLAN'].includes(postType),
  );
  save({ postId: 99_999 });
  for (const { id } of posts.filter((_, index) => index % 7 === 3).slice(0, COUNT - 1)) save({ postId: id });

  const vouchers = world.vouchers.where(({ verifyStatus }) => verifyStatus === 'ACCEPTED');
  for (const { id } of vouchers.slice(0, COUNT)) save({ voucherId: id });
}
