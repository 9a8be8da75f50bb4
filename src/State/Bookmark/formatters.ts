import type { ServerPostBookmark, ServerVoucherBookmark } from '@/Services/documents';
import { getImageFromMediaContent } from '@/Utils/images';
import { filterV2, forOf } from '@/Utils/lists';

import { getFinalAddress, getKeyLocationType } from '../Location';
import { formatVoucherDetail, type VoucherDetailRecord } from '../Voucher/formatters';
import type { PostBookmarkEntry, VoucherBookmarkEntry } from './records';

export const formatPostBookmark = ({ id, post }: ServerPostBookmark): PostBookmarkEntry => {
  const place = post?.[getKeyLocationType(post).key];
  return {
    id,
    content: post?.content,
    postType: post?.postType,
    createdAt: post?.createdAt,
    creator: post?.creator,
    totalComment: post?.totalComment,
    totalLike: post?.totalLike,
    totalShare: post?.totalShare,
    postId: post?.id,
    totalReview: place?.totalReview,
    averagePoint: place?.averagePoint,
    address: getFinalAddress(place?.location),
    locationName: place?.location?.name,
    image: getImageFromMediaContent(post?.backgroundPost ?? post?.firstMediaContent),
  };
};

/** A bookmark whose post is gone is left out. */
export const formatListPostBookmark = (list?: ServerPostBookmark[] | null) =>
  filterV2(list, ({ post }) => post).map(formatPostBookmark);

/** What the list keeps, and the vouchers themselves by id. A bookmark whose voucher is gone is left out. */
export const formatListVoucherBookmark = (list?: ServerVoucherBookmark[] | null) => {
  const listVoucherBookmark: VoucherBookmarkEntry[] = [];
  const voucherJson: Record<number, VoucherDetailRecord> = {};
  forOf(list, ({ id, voucherId, voucher }) => {
    if (!voucherId || !voucher) return;
    listVoucherBookmark.push({ id, voucherId, indexAnimation: listVoucherBookmark.length });
    voucherJson[voucherId] = formatVoucherDetail(voucher);
  });
  return { listVoucherBookmark, voucherJson };
};
