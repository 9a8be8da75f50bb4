import { COMMENT_STATUS } from '@/Config/community';
import type { GoodsCommentDraft, GoodsCommentRecord } from '@/State/Goods';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';
import { getImageRatio } from '@/Utils/mediaItem';
import { formatByPattern } from '@/Utils/numbers';
import { readCurrencyInput } from '@/Utils/prices';

import type { Props } from '.';

export type CommentValues = GoodsCommentDraft & {
  /** The comment that is being changed. */
  updateInformation: GoodsCommentRecord | null;
};

const DONG = '1';

export const getInitialValues = (currencyIdDefault: string): CommentValues => ({
  price: '',
  content: '',
  image: null,
  currencyId: currencyIdDefault || DONG,
  updateInformation: null,
});

export const checkIsBlank = ({ price, content, image }: GoodsCommentDraft) =>
  !price && !content.trim() && !image;

export const readComment = (comment: GoodsCommentRecord, currencyIdDefault: string): CommentValues => ({
  updateInformation: comment,
  content: comment.content ?? '',
  currencyId: String(comment.currencyId ?? currencyIdDefault),
  image: comment.mediaContent ?? null,
  price: isNilOrEmpty(comment.minPrice) ? '' : formatByPattern(comment.minPrice!, '0,0[.][00]'),
});

type Writer = Pick<Props, 'goodsId' | 'currentUser' | 'avatar'>;

const toRequest = ({ content, price, currencyId }: CommentValues) => ({
  content: content.trim(),
  price: readCurrencyInput(price),
  currencyId: Number(currencyId),
});

/** The comment, with the record that is shown at once under a temporary id. */
export const getNewComment = (values: CommentValues, { goodsId, currentUser, avatar }: Writer) => {
  const { image } = values;
  const { price, ...sent } = toRequest(values);
  const now = new Date();
  const previewData: GoodsCommentRecord = {
    ...sent,
    id: now.getTime(),
    createdAt: now.toISOString(),
    status: COMMENT_STATUS.POSTING,
    picture: image?.url ?? '',
    pictureRatio: getImageRatio(image),
    creatorAvatar: avatar ?? undefined,
    creatorName: currentUser?.name ?? '',
    creatorId: currentUser?.id,
    label: currentUser?.label as GoodsCommentRecord['label'],
    ...(price !== undefined && { minPrice: price }),
  };
  return { goodsId, previewData, image, ...sent, ...(price !== undefined && { price }) };
};

/** The changed comment. A picture that stays is named by its id; what has gone is taken off with null. */
export const getChangedComment = (values: CommentValues, comment: GoodsCommentRecord, goodsId: number) => {
  const { image } = values;
  const { price, ...sent } = toRequest(values);
  const { minPrice: _price, ...former } = comment;
  const isSamePicture = (image?.id ?? null) === (comment.pictureId ?? null);
  const picture = isSamePicture
    ? {}
    : {
        picture: image?.url,
        pictureBlur: undefined,
        pictureId: undefined,
        pictureMetadata: undefined,
        pictureRatio: getImageRatio(image),
        mediaContent: image,
      };
  const previewData: GoodsCommentRecord = {
    ...former,
    ...sent,
    ...(price !== undefined && { minPrice: price }),
    ...picture,
    status: COMMENT_STATUS.UPDATING,
  };
  return {
    goodsId,
    previewData,
    ...sent,
    price: price ?? null,
    ...(isSamePicture ? { imageId: comment.pictureId } : { image }),
  };
};
