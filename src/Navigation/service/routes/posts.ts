import type { INDEX_TAB_COMMUNITY } from '@/Config/community';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import type { POST_LIST_TYPE, POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import type { PlaceRecord } from '@/Components/CardLocation/types';
import type { CHANGE_ACCESS_TYPE_TARGET } from '@/Components/PostDetailItem/ModalMore/types';
import type { ReactionActionParams } from '@/Components/ReactionPost/types';
import type { TextKey } from '@/Locales';
import type { LocationSearchItem, PlaceIds } from '@/State/Location';
import type { PlanRecord } from '@/State/Plan';
import type { DraftLocation, DraftUser } from '@/State/PostDraft';
import type { MediaItem } from '@/Utils/mediaItem';

import { page, task } from './kinds';

type PostDetailParams = {
  /** The post. */
  id: number;
  /** The comment to begin with, and the reply to it. */
  targetCommentId?: number;
  targetChildCommentId?: number;
  autoFocusCommentInput?: boolean;
};

type PostListParams = {
  type: POST_LIST_TYPE;
  title?: TextKey;
  /** The signed-in user without it. */
  userId?: number;
  /** The region. */
  adId?: number;
  /** Only posts of this time and older ones. */
  createdAt?: string;
};

/** What is to be written; all of it may be missing. */
type CreatePostParams = {
  postType?: POST_TYPE;
  /** `PROFILE` when it is begun on the user's own profile. */
  showOnMode?: SHOW_ON_MODE;
  postIdEdit?: number;
  medias?: readonly MediaItem[];
  /** The rating of a review. */
  rattingPoints?: number;
  /** The place of a review. */
  location?: DraftLocation;
  dataPlan?: PlanRecord;
  /** Opened after a plan was shared. */
  goBackRouteName?: 'COMMUNITY';
};

type StatisticParams = {
  /** Only kinds that somebody gave, in the order of the tabs. */
  statisticReaction?: readonly { emoticonType: EMOTICON_TYPE; count?: number }[];
  /* One of these says what was reacted to. */
  postId?: number;
  commentId?: number;
  childCommentId?: number;
};

type ReasonBoxParams = {
  /** Already translated. */
  content: string;
  /** What the notice is about; it stands out in the text, and without it nothing does. */
  name?: string | null;
  reason?: string;
};

type OfPost = { postId: number };
const ofPost = ({ postId }: OfPost) => postId;

export const postRoutes = {
  POST_DETAIL: page<PostDetailParams>(({ id, targetCommentId, targetChildCommentId }) => [
    id,
    targetCommentId,
    targetChildCommentId,
  ]),
  POST_DETAIL_IMAGE: page<{ /** The post. */ id: number; initializeIndexImage?: number }>(
    ({ id, initializeIndexImage }) => [id, initializeIndexImage],
  ),
  POST_LIST: page<PostListParams>(({ type, userId, adId, createdAt }) => [type, userId, adId, createdAt]),
  POST_REACTION_STATISTIC: page<StatisticParams>(({ postId, commentId, childCommentId }) => [
    postId,
    commentId,
    childCommentId,
  ]),
  SHARE_STATISTIC: page<OfPost>(ofPost),
  TAG_USER_STATISTIC: page<OfPost>(ofPost),
  REASON_BOX: page<ReasonBoxParams>(({ content }) => content),
  SEARCH_COMMUNITY: task<{ index?: INDEX_TAB_COMMUNITY; textSearch?: string }>(),

  CREATE_POST: task<CreatePostParams>(),
  CREATE_SHARE_MY_MAP: task<{ data?: readonly PlaceRecord[] }>(),
  CHANGE_ACCESS_TYPE: task<{ targetType?: CHANGE_ACCESS_TYPE_TARGET; /** The post. */ targetId: number }>(),
  REVIEW_LOCATION_WITHOUT_BACKGROUND_POST: task<{ locationKeyIdObject?: PlaceIds; name?: string }>(),
  REACTION_ACTION: task<ReactionActionParams>(),
  TAG_LOCATION: task<{
    /** Empty when the post has no place. */
    locationSelected: DraftLocation;
    /** Gets an empty record when the place is taken away. */
    onSelect: (location: LocationSearchItem | Record<string, never>) => void;
  }>(),
  TAG_USER: task<{
    listUserSelected?: readonly DraftUser[];
    /** Gets the whole selection, in the order of choosing. */
    onNext: (users: DraftUser[]) => void;
  }>(),
};
