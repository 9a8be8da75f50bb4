import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import type { ServerPostBookmark } from '@/Services/documents';
import type { ImageContent } from '@/Utils/images';

import type { PlaceIds } from '../Location/kinds';

/** A saved place: `id` is the bookmark's, the place's stands under the id field of its kind. */
export type LocationBookmarkEntry = PlaceIds & {
  id: number;
  locationType: MAIN_LOCATION_TYPE;
  indexAnimation: number;
  latitude?: number | null;
  longitude?: number | null;
};

type SavedPost = NonNullable<ServerPostBookmark['post']>;
type CopiedFields =
  | 'content'
  | 'postType'
  | 'createdAt'
  | 'creator'
  | 'totalComment'
  | 'totalLike'
  | 'totalShare';

/** A saved post as its card shows it. `id` is the bookmark's; the post's members are missing when it is gone. */
export type PostBookmarkEntry = Partial<Pick<SavedPost, CopiedFields>> & {
  id: number;
  postId?: number;
  totalReview?: number | null;
  averagePoint?: number | null;
  address: string;
  locationName?: string | null;
  image: ImageContent;
};

/** A saved voucher: `id` is the bookmark's. */
export type VoucherBookmarkEntry = { id: number; voucherId: number; indexAnimation: number };
