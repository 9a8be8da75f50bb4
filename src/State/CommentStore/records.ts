import type { COMMENT_STATUS } from '@/Config/community';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import type { MediaItem } from '@/Utils/mediaItem';

import type { ReactionCount } from '../Post/reactions';
import type { StickerRecord } from '../Sticker';

/** A comment or a reply. It is a reply exactly when `id` differs from `commentId`. */
export type CommentRecord = {
  /** The server's id; the creation time in milliseconds until the server has the comment. */
  id: number;
  /** For a reply the id of the comment that it answers, for a comment its own id. */
  commentId: number;
  /** With mention markup. */
  content?: string | null;
  createdAt: string;
  creatorAvatar?: string | null;
  creatorName?: string | null;
  creatorId?: number;
  label?: Record<string, unknown>;
  totalLike: number;
  totalReply: number;
  reacted: boolean;
  emoticonReacted?: EMOTICON_TYPE;
  statisticReaction: ReactionCount[];
  /** The sticker, or else the image. */
  picture?: string | null;
  pictureBlur?: string | null;
  pictureWidth?: number;
  pictureHeight?: number;
  pictureMetadata?: string | null;
  pictureRatio?: number;
  hadSticker?: boolean;
  stickerId?: number;
  imageId?: number;
  /** The picked image of a comment that is still to be sent. */
  media?: MediaItem;
  status: COMMENT_STATUS;
  /** The server has never had this comment: it can only be sent or removed here. */
  isUnsent?: boolean;
  /** It was sent from here and has come in no page yet. */
  isNew?: boolean;
};

/** How many entries lie beyond the loaded ones: newer ones before, older ones after. */
export type CommentCount = { prev: number; next: number };

type ReplyInformation = { userId?: number; userName?: string | null; commentId: number };

/** A comment that is still being written. */
export type CommentDraft = {
  /** With mention markup. */
  content: string;
  /** A picked photo, or the one that the comment has. */
  image?: MediaItem;
  sticker?: StickerRecord;
  /** Whom the comment answers, and in which thread. */
  replyInformation?: ReplyInformation;
  /** The answer that the user gave up last: its mention still stands in the text. */
  cancelledReply?: ReplyInformation;
};
