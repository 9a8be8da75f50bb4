import type { POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import type { PlanRecord } from '@/State/Plan';
import type { DraftLocation } from '@/State/PostDraft';
import type { RouteName } from '@/Navigation/service';
import type { MediaItem } from '@/Utils/mediaItem';

/** What is to be written; all of it may be missing. */
export type CreatePostParams = {
  postType?: POST_TYPE;
  /** `PROFILE` when it is begun on the user's own profile. */
  showOnMode?: SHOW_ON_MODE;
  postIdEdit?: number;
  medias?: readonly MediaItem[];
  /** Of a review. */
  rattingPoints?: number;
  /** The place of a review. */
  location?: DraftLocation;
  dataPlan?: PlanRecord;
  /** Opened after a plan was shared. */
  goBackRouteName?: RouteName;
};
