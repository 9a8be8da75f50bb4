import { COMMENT_STATUS } from '@/Config/community';
import type { ServerGoodsComment } from '@/Services/documents';
import type { UploadedMedia } from '@/Services/media/upload';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';
import { readRecord } from '@/Utils/json';
import { getImageRatio, type MediaItem } from '@/Utils/mediaItem';

/** A comment tells the price that its writer has seen. */
export type GoodsCommentRecord = {
  /** The server's id; the creation time in milliseconds until the server has the comment. */
  id: number;
  createdAt: string;
  content?: string | null;
  creatorId?: number;
  creatorName?: string | null;
  creatorAvatar?: string | null;
  label?: Record<string, unknown>;
  pictureId?: number | null;
  picture?: string | null;
  pictureBlur?: string | null;
  pictureRatio?: number;
  pictureMetadata?: unknown;
  currencyId?: number | null;
  /** Missing where no price was told. */
  minPrice?: number | null;
  mediaContent?: MediaItem | UploadedMedia | null;
  status: COMMENT_STATUS;
  /** The server has never had this comment: it can only be sent again, with its `media`, or removed here. */
  isUnsent?: boolean;
  media?: MediaItem | null;
  /** While a change is on its way: what comes back when the server refuses it. */
  former?: GoodsCommentRecord;
};

/** What was being written about the price of some goods when its screen was left. */
export type GoodsCommentDraft = {
  price: string;
  currencyId: string;
  content: string;
  image: MediaItem | null;
};

export const formatCommentForGoodsItem = (comment: ServerGoodsComment): GoodsCommentRecord => {
  const { id, createdAt, rawContent, user, mediaContent } = comment;
  const { price, currencyId } = readRecord<{ price?: number | null; currencyId?: number | null }>(
    comment.metadata,
  );
  return {
    id,
    createdAt,
    content: rawContent,
    creatorId: user?.id,
    creatorName: user?.name,
    creatorAvatar: user?.avatar?.urlTiny,
    label: readRecord(user?.label),
    pictureId: mediaContent?.id,
    picture: mediaContent?.urlBackground,
    pictureBlur: mediaContent?.urlBlur,
    pictureRatio: getImageRatio(mediaContent),
    pictureMetadata: mediaContent?.metadata,
    currencyId,
    ...(!isNilOrEmpty(price) && { minPrice: price }),
    ...(mediaContent?.id && { mediaContent }),
    status: COMMENT_STATUS.POSTED,
  };
};
