/*
 * Answers the queries for posts: getPost looks one up by id, the others filter the table, sort and
 * cut out a page. Every path runs canRead for the viewer, so a post closed to them is left out of
 * lists and is null from getPost. Lists go by time, except getFascinatingExperience and
 * getSettingSharePlan, which put the most popular first.
 */
import { signedIn } from '../accounts/sessions.ts';
import type { PostWhere, Resolvers } from '../generated.ts';
import { byTime, page } from '../list.ts';
import { findPlace } from '../places/data.ts';
import { isIn } from '../places/filter.ts';
import { visiblePlan } from '../plans/data.ts';
import { follows } from '../users/data.ts';
import { hasVisited } from '../visits/data.ts';
import type { Context, World } from '../world.ts';
import type { PostRow } from './data.ts';
import { canRead } from './visible.ts';

/**
 * The filter members that are compared for plain equality. The satisfies clause demands that each
 * name exists in both types, so a misspelt or renamed member fails the type check.
 */
const MEMBERS = [
  'id',
  'creatorId',
  'postType',
  'isPublicCommunity',
  'whereId',
  'foodId',
  'drinkId',
  'stayId',
  'spaId',
  'storeId',
  'transportId',
] as const satisfies (keyof PostWhere & keyof PostRow)[];

/** Whether a post was written before the limits of a filter; an empty text is no limit. */
export function isWithin({ createdAt }: PostRow, { createdAtLt, createdAtLte }: PostWhere) {
  const time = Date.parse(createdAt);
  return (
    (!createdAtLt || time < Date.parse(createdAtLt)) && (!createdAtLte || time <= Date.parse(createdAtLte))
  );
}

/**
 * A member that is null or missing sets no limit, but false does: isPublicCommunity false finds
 * only posts outside the community's lists, and hasCheckIn false only those for which hasVisited
 * is false.
 */
function matches(world: World, post: PostRow, where: PostWhere) {
  const { hasCheckIn } = where;
  return (
    MEMBERS.every((member) => where[member] == null || where[member] === post[member]) &&
    (hasCheckIn == null || hasCheckIn === hasVisited(world, post.creatorId, findPlace(world, post))) &&
    isWithin(post, where)
  );
}

/** The posts of the community's own lists that the viewer may read. */
export const communityPosts = (context: Context) =>
  context.world.posts.where((post) => post.isPublicCommunity && canRead(context, post));

/**
 * A share weighs as much as three reactions: 4 reactions and 2 shares make 10.
 */
const popularity = (world: World, { id, reactions }: PostRow) =>
  reactions.size + 3 * world.posts.where(({ sourceId }) => sourceId === id).length;

/**
 * The value is worked out once per post before sorting, since each one scans the whole table for
 * shares. Equal values go by the lower id, so the order doesn't depend on how the posts came in.
 */
const byPopularity = (world: World, posts: PostRow[]) =>
  posts
    .map((post) => ({ post, value: popularity(world, post) }))
    .toSorted((a, b) => b.value - a.value || a.post.id - b.post.id)
    .map(({ post }) => post);

export const feedResolvers: Resolvers = {
  Query: {
    getPost(_, { filter }, context) {
      const post = context.world.posts.get(filter?.where?.id);
      return post && canRead(context, post) ? post : null;
    },
    getPosts(_, { filter }, context) {
      const { world } = context;
      const found = world.posts.where(
        (post) => matches(world, post, filter?.where ?? {}) && canRead(context, post),
      );
      return page(byTime(found, filter?.order), filter ?? {});
    },
    getPostFollowing(_, { filter }, context) {
      const { world } = context;
      const { id } = signedIn(context);
      const found = world.posts.where(
        (post) =>
          (post.isPublicCommunity || post.showOnProfile) &&
          follows(world, id, post.creatorId) &&
          matches(world, post, filter?.where ?? {}) &&
          canRead(context, post),
      );
      return page(byTime(found, filter?.order), filter ?? {});
    },
    getPostCommunity(_, { filter }, context) {
      const shown = new Set(filter?.ignorePostIds);
      const found = communityPosts(context).filter(
        ({ id, postType }) => !shown.has(id) && (!filter?.postType || postType === filter.postType),
      );
      return page(byTime(found), { limit: filter?.limit });
    },
    getFascinatingExperience(_, { filter, adId }, context) {
      const { world } = context;
      const found = communityPosts(context).filter(
        (post) => post.postType === 'EXPERIENCE' && (adId == null || isIn(world, post, adId)),
      );
      return page(byPopularity(world, found), filter ?? {});
    },
    // visiblePlan gets no viewer here, so a plan that is open to this viewer but not to everybody
    // doesn't bring its post into the list.
    getSettingSharePlan(_, { filter }, context) {
      const { world } = context;
      const found = communityPosts(context).filter(
        // A plan that everybody may read.
        ({ postType, planId }) => postType === 'SHARE_PLAN' && !!visiblePlan({ world }, planId),
      );
      return page(byPopularity(world, found), filter ?? {});
    },
  },
};
