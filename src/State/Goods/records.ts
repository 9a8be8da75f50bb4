import type { COMMENT_STATUS } from '@/Config/community';
import type { ServerGoods, ServerGoodsComment } from '@/Services/documents';
import type { ImageContent } from '@/Utils/images';

type Picture = ImageContent['url'];
type CopiedFields =
  | 'id'
  | 'name'
  | 'content'
  | 'createdAt'
  | 'currencyId'
  | 'measurementId'
  | 'mediaContents'
  | 'verifyStatus'
  | 'reason'
  | 'reasonKey'
  | 'administrativeDivision';

export type GoodsDetailRecord = Pick<ServerGoods, CopiedFields> & {
  administrativeDivisionName?: string | null;
  picture: Picture;
  pictureBlur: Picture;
  /** Width by height. */
  pictureRatio: number;
  /** Goods have one price, which the server keeps as the lowest and the highest. */
  price?: number | null;
  textPrice: string;
  creatorId?: number;
  creatorName?: string | null;
  creatorAvatar: Picture;
  creatorAvatarBlur: Picture;
  creatorLabel: Record<string, unknown>;
  blocked: boolean;
  indexAnimation: number;
};

/** A comment tells the price that its writer has seen. One that is still being sent has a time as its id. */
export type GoodsCommentRecord = {
  id: number;
  createdAt: string;
  content?: string | null;
  creatorId?: number;
  creatorName?: string | null;
  creatorAvatar?: string | null;
  label: Record<string, unknown>;
  pictureId?: number | null;
  picture?: string | null;
  pictureBlur?: string | null;
  pictureRatio?: number;
  pictureMetadata?: unknown;
  currencyId?: number | null;
  /** Missing where no price was told. */
  minPrice?: number | null;
  mediaContent?: Partial<NonNullable<ServerGoodsComment['mediaContent']>> | null;
  status: COMMENT_STATUS;
};
