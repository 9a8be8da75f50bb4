/*
 * Works out the fields of a post that are derived from its row, from other tables or from who is
 * looking. Plans and shared posts pass through visiblePlan or canRead with the viewer's context,
 * and come back as null when they are closed to that viewer. The place and reaction fields are
 * spread in first, so a resolver below with the same name would replace theirs.
 */
import { countComments } from '../comments/data.ts';
import type { Resolvers } from '../generated.ts';
import { showMedia, showMediaList } from '../media/data.ts';
import { findPlace } from '../places/data.ts';
import { averagePoint, placeMembers } from '../places/fields.ts';
import { pictureOf, visiblePlan } from '../plans/data.ts';
import { hasVisited } from '../visits/data.ts';
import type { Context } from '../world.ts';
import { showBackground } from './backgrounds.ts';
import { withoutMarkup, type PostRow } from './data.ts';
import { reactionMembers } from './reactions.ts';
import { canRead } from './visible.ts';

/** Its first picture or video. A shared plan stands with its own. */
function firstMedia(context: Context, post: PostRow) {
  const plan = visiblePlan(context, post.planId);
  // The post's own first id wins; the plan's picture is used only when mediaIds is empty.
  return context.world.media.get(post.mediaIds[0] ?? (plan && pictureOf(context, plan)));
}

export const postResolvers: Resolvers = {
  PostsWithRelationsGraphql: {
    ...placeMembers,
    ...reactionMembers,
    creator: ({ creatorId }, _, { world }) => world.accounts.get(creatorId) ?? null,
    content: ({ rawContent }) => withoutMarkup(rawContent),
    mediaContents: ({ mediaIds }, _, { world }) => showMediaList(world, mediaIds),
    firstMediaContent: (post, _, context) => showMedia(context.world, firstMedia(context, post)),
    firstMediaType: (post, _, context) => firstMedia(context, post)?.type ?? null,
    backgroundPost: ({ background, textColor }, _, { world }) => showBackground(world, background, textColor),
    tagPost: ({ taggedUserIds }, _, { world }) =>
      taggedUserIds.map((id) => ({ user: world.accounts.get(id) })),
    averagePoint: (post, _, { world }) => averagePoint(world, findPlace(world, post)),
    hasCheckIn: (post, _, { world }) => hasVisited(world, post.creatorId, findPlace(world, post)),
    plan: ({ planId }, _, context) => visiblePlan(context, planId) ?? null,
    sourcePost({ sourceId }, _, context) {
      const source = context.world.posts.get(sourceId);
      // A source that is closed to the viewer looks the same as none at all: both give null.
      return source && canRead(context, source) ? source : null;
    },
    // No count is stored on the shared post, so its shares are found by the sourceId that points
    // back to it.
    totalShare: ({ id }, _, { world }) => world.posts.where(({ sourceId }) => sourceId === id).length,
    totalComment: (post, _, context) => countComments(context, post),
    // The map is keyed by user id, so one lookup is enough; without a viewer the answer is false.
    liked: ({ reactions }, _, { viewer }) => !!viewer && reactions.has(viewer.id),
    bookmarked: ({ id }, _, { world, viewer }) =>
      !!world.bookmarks.find(({ postId, userId }) => postId === id && userId === viewer?.id),
  },
};
