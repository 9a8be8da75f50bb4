import { isAbout, type PlaceRow } from '../places/data.ts';
import { Refusal } from '../refusal.ts';
import { follows, isAvailable, isBlockBetween } from '../users/data.ts';
import type { Context, World } from '../world.ts';
import type { PostRow } from './data.ts';

/** Whether the viewer may read a post. */
export function canRead({ world, viewer }: Context, post: PostRow) {
  if (viewer?.id === post.creatorId) return true;
  if (post.blockedAt || post.accessType === 'PRIVATE') return false;
  if (!isAvailable(world, post.creatorId) || isBlockBetween(world, viewer?.id, post.creatorId)) return false;
  return post.accessType === 'PUBLIC' || follows(world, viewer?.id, post.creatorId);
}

/** A post that the viewer may read. */
export function needPost(context: Context, id: number) {
  const post = context.world.posts.need(id);
  if (!canRead(context, post)) throw new Refusal('OBJECT_NOT_FOUND');
  return post;
}

/** The posts on a user's profile that the viewer may read. */
export const profilePosts = (context: Context, userId: number) =>
  context.world.posts.where(
    (post) => post.creatorId === userId && post.showOnProfile && canRead(context, post),
  );

/** The reviews that count: those that everybody may read. */
export const reviewsAbout = (world: World, isSubject: (post: PostRow) => boolean) =>
  world.posts.where(
    (post) =>
      post.postType === 'REVIEW' && isSubject(post) && post.accessType === 'PUBLIC' && !post.blockedAt,
  );

export const reviewsOf = (world: World, place: PlaceRow) =>
  reviewsAbout(world, (post) => isAbout(post, place));

/** What reviews give together, 0 to 100. */
export function averageOf(reviews: PostRow[]) {
  const points = reviews.flatMap(({ point }) => point ?? []);
  return points.length ? points.reduce((sum, point) => sum + point, 0) / points.length : null;
}
