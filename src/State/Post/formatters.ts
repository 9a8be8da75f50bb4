import type { ServerPost } from '@/Services/documents';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';
import { readRecord } from '@/Utils/json';
import { filterV2 } from '@/Utils/lists';

import { getKeyLocationType } from '../Location/kinds';
import { getFinalAddress, type Address } from '../Location/placeTexts';
import { formatPlan, formatPlanPost } from '../Plan/formatters';
import { formatMedia } from './media';
import { formatReactions } from './reactions';

export type { ServerPost };

const formatCreator = ({ creator, accessType }: ServerPost) => ({
  ...creator,
  id: creator?.id,
  name: creator?.name,
  username: creator?.username,
  avatar: creator?.avatar?.urlTiny,
  label: readRecord(creator?.label),
  postAccessType: accessType,
});

/* Posts are not asked for these, so they are mostly empty; a record that brings them is read whole. */
type FullerPlace = { location?: Address | null };
type FullerUser = {
  username?: string | null;
  label?: string | null;
  followings?: readonly { followStatus?: string | null }[];
};

/** The place that a post is about; `point` is the writer's own rating of it. */
const formatPostLocation = (post: ServerPost) => {
  const { key, locationType } = getKeyLocationType(post);
  const place = post[key];
  const { location } = (place ?? {}) as FullerPlace;
  return {
    locationType,
    id: place?.id,
    name: place?.name,
    totalReview: place?.totalReview,
    averagePoint: place?.averagePoint,
    point: post.point,
    hasCheckIn: post.hasCheckIn,
    country: location?.country,
    foodId: post.foodId,
    whereId: post.whereId,
    stayId: post.stayId,
    drinkId: post.drinkId,
    spaId: post.spaId,
    transportId: post.transportId,
    storeId: post.storeId,
    address: getFinalAddress(location),
    mediaContents: formatMedia(place?.mediaContents),
    blocked: !!place?.blockedAt,
  };
};

/** Those who have left are named no more, nor sent back when the post is changed. */
export const formatTagUser = (tags?: ServerPost['tagPost'] | null) =>
  filterV2(tags, ({ user }) => !!user?.id).map(({ user }) => {
    const { username, label, followings } = user as FullerUser;
    return {
      id: user?.id,
      name: user?.name,
      username,
      avatar: user?.avatar?.urlOptimize,
      avatarBlur: user?.avatar?.urlOptimize,
      label: readRecord(label),
      followStatus: followings?.[0]?.followStatus,
      isSelected: true,
    };
  });

/** What a shared map tells of its places. */
type Metadata = { myLocationCounter?: { all?: number; countCountry?: number } };

const formatPost = (post: ServerPost) => ({
  id: post.id,
  createdAt: post.createdAt,
  postType: post.postType,
  blocked: !!post.blockedAt,
  creator: formatCreator(post),
  social: {
    totalLike: post.totalLike,
    totalComment: post.totalComment,
    totalShare: post.totalShare,
    reactions: formatReactions(post.statisticReaction),
  },
  tagPost: { user: formatTagUser(post.tagPost) },
  content: typeof post.rawContent === 'string' ? post.rawContent.trim() : undefined,
  mediaContents: formatMedia(post.mediaContents),
  firstMediaContent: post.firstMediaContent,
  location: formatPostLocation(post),
  accessType: post.accessType,
  plan: formatPlanPost(post.plan),
  planData: post.plan && !isNilOrEmpty(post.plan) ? formatPlan(post.plan) : undefined,
  planId: post.planId,
  /** Behind a text without pictures: a picture or a colour, and the colours of the text on it. */
  backgroundPost: {
    url: post.backgroundPost?.url,
    color: post.backgroundPost?.color,
    colorMentionUser: post.backgroundPost?.colorMentionUser,
    colorMentionLocation: post.backgroundPost?.colorMentionLocation,
  },
  statisticReaction: post.statisticReaction ?? [],
  liked: post.liked,
  /** The viewer's own reaction; empty without one. */
  likes: post.likes ?? [],
  bookmarked: post.bookmarked,
  showOnProfile: post.showOnProfile,
  isPublicCommunity: post.isPublicCommunity,
  metadata: readRecord<Metadata>(post.metadata),
});

type PostFields = ReturnType<typeof formatPost>;
export type PostRecord = PostFields & {
  /** The post that this one shares; it shares none itself. */
  sourcePost?: PostFields & { sourcePost?: undefined };
};
export type PostBackground = PostFields['backgroundPost'];
export type PostLocation = PostFields['location'];

export const formatSourcePost = (post?: ServerPost | null): PostRecord['sourcePost'] =>
  post && !isNilOrEmpty(post) ? { ...formatPost(post), sourcePost: undefined } : undefined;

/** The app's record of a post. */
export const formatPostById = (post: ServerPost): PostRecord => ({
  ...formatPost(post),
  // Some lists don't ask for it: they leave the one that is held.
  ...('sourcePost' in post && { sourcePost: formatSourcePost(post.sourcePost) }),
});
