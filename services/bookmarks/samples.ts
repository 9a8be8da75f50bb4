import { PEOPLE } from '../accounts/samples.ts';
import type { PostType } from '../generated.ts';
import { byTime } from '../list.ts';
import { PLACE_KINDS, placeByName, placeIds } from '../places/data.ts';
import { isAccepted } from '../places/visible.ts';
import type { PostRow } from '../posts/data.ts';
import type { World } from '../world.ts';
import type { BookmarkRow } from './data.ts';

const HOUR = 3600_000;
/** More than two pages of each kind. */
const COUNT = 32;
const POST_TYPES: PostType[] = ['EXPERIENCE', 'REVIEW', 'SHARE_PLAN'];

type Target = Partial<BookmarkRow>;

/** What the main user has saved; one place is closed by now, and a post and a voucher are gone. */
export function seedBookmarks(world: World) {
  const { main: userId } = PEOPLE;
  const closed = placeByName(world, 'Quán ốc Vỉa Hè');
  const places = PLACE_KINDS.map((kind) =>
    world.places[kind]
      .where((place) => isAccepted(place) && place !== closed)
      // Some stay free to be saved.
      .filter((_, index) => index % 8 !== 3)
      .map((place): Target => placeIds(place)),
  );
  const posts = POST_TYPES.map((type) => {
    const open = world.posts.where(
      ({ postType, accessType, blockedAt }) => postType === type && accessType === 'PUBLIC' && !blockedAt,
    );
    const isOwn = ({ creatorId }: PostRow) => creatorId === userId;
    // The oldest first, so that the feeds open with unsaved ones; own ones only where there are no others.
    return byTime(open, ['createdAt ASC'])
      .toSorted((one, other) => Number(isOwn(one)) - Number(isOwn(other)))
      .map(({ id }): Target => ({ postId: id }));
  });
  const vouchers = world.vouchers
    .where((voucher) => isAccepted(voucher) && !voucher.blockedAt)
    .map(({ id }): Target => ({ voucherId: id }));

  // By turns, so that the lists of everything begin with a bit of each.
  const lists = [...places, ...posts, vouchers];
  const rounds = Array.from({ length: COUNT }, (_, round) => lists.flatMap((list) => list[round] ?? []));
  [placeIds(closed), { postId: 99_999 }, { voucherId: 99_999 }, ...rounds.flat()].forEach((target, index) =>
    world.bookmarks.add({
      ...target,
      userId,
      createdAt: new Date(world.start - (index + 1) * 5 * HOUR).toISOString(),
    }),
  );
}
