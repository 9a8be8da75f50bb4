/*
 * Creates, changes and deletes posts, and offers `addPost` to the mutations elsewhere that make
 * special kinds of post. Tags from a request pass through `readTags`, which checks them and
 * returns just the columns to set, for a new row and an edited one alike. Checks of media, tags
 * and ownership come before the row is added or changed, so a refusal from them leaves no
 * half-written post. Mentions and visits follow once the row exists.
 */
import { signedIn } from '../accounts/sessions.ts';
import type { AccessType, Resolvers, ShowOnMode, TagPostRequest } from '../generated.ts';
import { needOwnMedia } from '../media/data.ts';
import { findPlace, targetOf } from '../places/data.ts';
import { distance } from '../places/distance.ts';
import { needPlace } from '../places/visible.ts';
import { Refusal } from '../refusal.ts';
import { isBlockBetween } from '../users/data.ts';
import { addVisit, NEAR_ENOUGH } from '../visits/data.ts';
import type { Context } from '../world.ts';
import { readBackground } from './backgrounds.ts';
import { tellMentioned } from './mentions.ts';
import type { PostRow } from './data.ts';

/**
 * The keys are spelled out because spreading an explicit `undefined` overwrites an old value,
 * while a missing key would leave it. A new kind of subject needs its column here, or the old
 * subject would survive a change of place.
 */
const NO_SUBJECT: Partial<PostRow> = {
  whereId: undefined,
  foodId: undefined,
  drinkId: undefined,
  stayId: undefined,
  spaId: undefined,
  storeId: undefined,
  transportId: undefined,
};

const hasSubject = ({ userIds: _users, ...subject }: TagPostRequest) =>
  Object.values(subject).some((id) => id != null);

/**
 * `ALL` sets both flags. Without a mode both are false, which would hide the post from both lists,
 * so callers put in a default or skip the call.
 */
const showOn = (mode: ShowOnMode | null | undefined) => ({
  showOnProfile: mode === 'PROFILE' || mode === 'ALL',
  isPublicCommunity: mode === 'COMMUNITY' || mode === 'ALL',
});

/** The place, store or transport that a post is to be about. */
function needSubject(context: Context, subject: TagPostRequest) {
  // `readTags` has already refused more than one subject, so the order of these checks does not
  // decide between two. No subject at all gives `undefined`.
  const { stores, transports } = context.world;
  const target = targetOf(subject);
  if (target) return needPlace(context, target.kind, target.id);
  if (subject.storeId != null) return stores.need(subject.storeId);
  return subject.transportId == null ? undefined : transports.need(subject.transportId);
}

/**
 * What the tags of a request say, without what they leave out. Refuses people and places that are not
 * there, and more than one place.
 */
function readTags(
  context: Context,
  userId: number,
  tags: TagPostRequest | null | undefined,
  known: number[] = [],
): Partial<PostRow> {
  const { world } = context;
  const { userIds, eventId: _event, ...given } = tags ?? {};
  // Null ids do not count: a place id of 3 beside a null food id is one subject.
  const subjects = Object.values(given).filter((id) => id != null);
  if (subjects.length > 1) throw new Refusal('BAD_REQUEST');
  for (const id of userIds ?? []) {
    // People already tagged skip both checks, so an edit still goes through when one of them has
    // since blocked the author.
    if (known.includes(id)) continue;
    world.accounts.need(id);
    if (isBlockBetween(world, userId, id)) throw new Refusal('PERMISSION_DENIED');
  }
  const subject = needSubject(context, given);
  // Whatever the request leaves out is left out here too, so an edit keeps those columns. Take a
  // post with `whereId` 3: tags of `foodId` 8 clear `whereId`, then set `foodId` and the region of
  // the new place. Tags of `whereId` null clear the place and the region. An empty `userIds` list
  // removes all tagged users, while a missing one keeps them.
  return {
    ...(userIds && { taggedUserIds: [...new Set(userIds)] }),
    // A new place takes the old one's seat, whatever its kind.
    ...(subjects.length && NO_SUBJECT),
    ...given,
    // Without its place a post is about no province either.
    ...(Object.keys(given).length > 0 && { regionId: subject?.location.regionId }),
  };
}

type Draft = {
  accessType?: AccessType | null;
  showOnMode?: ShowOnMode | null;
  content?: string | null;
  tagPostRequest?: TagPostRequest | null;
};

/** A new post of the viewer, with what all ways of writing one have in common. */
export function addPost(
  context: Context,
  creatorId: number,
  { accessType, showOnMode, content, tagPostRequest }: Draft,
  rest: Pick<PostRow, 'postType'> & Partial<PostRow>,
) {
  const { world } = context;
  // Later spreads win: the defaults come first, then the tags, then `rest`, through which callers
  // set the kind, the media and other columns of their own.
  const post = world.posts.add({
    creatorId,
    createdAt: new Date().toISOString(),
    accessType: accessType ?? 'PUBLIC',
    ...showOn(showOnMode ?? 'ALL'),
    rawContent: content?.trim() ?? '',
    mediaIds: [],
    taggedUserIds: [],
    reactions: new Map(),
    ...readTags(context, creatorId, tagPostRequest),
    ...rest,
  });
  // Has to follow the adding, because the notice carries the new post's id.
  tellMentioned(world, post, post.rawContent, 'MENTION_POST', creatorId, { postId: post.id });
  return post;
}

/** The viewer's own post. */
function needOwn(context: Context, id: number) {
  const { id: viewerId } = signedIn(context);
  const post = context.world.posts.need(id);
  if (post.creatorId !== viewerId) throw new Refusal('PERMISSION_DENIED');
  return post;
}

export const writeResolvers: Resolvers = {
  Mutation: {
    createPost(_, { post: input }, context) {
      const { world } = context;
      const { id } = signedIn(context);
      const { postType, content, backgroundPost, mediaContentIds, point, myCoordinates, tagPostRequest } =
        input;
      const isReview = postType === 'REVIEW';
      // The other kinds have mutations of their own.
      if (!isReview && postType !== 'EXPERIENCE') throw new Refusal('BAD_REQUEST');
      if (isReview && !hasSubject(tagPostRequest ?? {})) throw new Refusal('BAD_REQUEST');
      // An experience needs text or media. Text of blanks alone counts as none, and a background
      // does not make up for it. A review may go without both, as it has a subject.
      if (!isReview && !content?.trim() && !mediaContentIds?.length) throw new Refusal('BAD_REQUEST');
      for (const mediaId of mediaContentIds ?? []) needOwnMedia(world, mediaId, id);
      // A review sent without a point is stored with 0, which `averageOf` counts as a value. Other
      // kinds get `undefined`.
      const post = addPost(context, id, input, {
        postType,
        mediaIds: mediaContentIds ?? [],
        ...readBackground(backgroundPost),
        point: isReview ? (point ?? 0) : undefined,
      });
      // Whoever writes about a place while standing there has visited it.
      const place = findPlace(world, post);
      // The visit takes the access type of the post, so a private post does not leave a public
      // visit. Without coordinates no visit is added.
      if (place && myCoordinates && distance(place.location, myCoordinates) <= NEAR_ENOUGH)
        addVisit(world, id, place, post.accessType);
      return post;
    },

    updatePost(_, { id, input }, context) {
      const { world } = context;
      const post = needOwn(context, id);
      const { content, accessType, showOnMode, backgroundPost, tagPostRequest, mediaContentIds, point } =
        input;
      // Media already on the post are not checked again; only newly added ones must belong to the
      // author.
      for (const mediaId of mediaContentIds ?? [])
        if (!post.mediaIds.includes(mediaId)) needOwnMedia(world, mediaId, post.creatorId);
      // Null content or a null point means no change, while empty text and a point of 0 are
      // stored. For the background only `undefined` means no change; null is handed to
      // `readBackground`.
      const changes: Partial<PostRow> = {};
      if (content != null) changes.rawContent = content.trim();
      if (accessType) changes.accessType = accessType;
      if (showOnMode) Object.assign(changes, showOn(showOnMode));
      if (backgroundPost !== undefined) Object.assign(changes, readBackground(backgroundPost));
      if (mediaContentIds) changes.mediaIds = mediaContentIds;
      if (point != null) changes.point = point;
      // The arguments are evaluated before anything is assigned, so a refusal from `readTags`
      // leaves the stored row as it was.
      Object.assign(post, changes, readTags(context, post.creatorId, tagPostRequest, post.taggedUserIds));
      return true;
    },

    deletePost(_, { id }, context) {
      const { world } = context;
      // Must stay ahead of the loop: it throws for anyone but the author before a comment is
      // removed.
      needOwn(context, id);
      for (const comment of world.comments.where(({ postId }) => postId === id))
        world.comments.delete(comment.id);
      return world.posts.delete(id);
    },
  },
};
