import type { ServerPostBookmark } from '@/Services/documents';
import type { ImageContent } from '@/Utils/images';

import type { LocationListEntry } from '../Location/records';

/** A saved place: `id` is the bookmark's. */
export type LocationBookmarkEntry = LocationListEntry;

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
