import type { ServerPostBookmark, ServerVoucherBookmark } from '@/Services/documents';
import { forOf, mapV2 } from '@/Utils/lists';

import { formatVoucherDetail, type VoucherDetailRecord } from '../Voucher/formatters';
import type { PostBookmarkEntry, VoucherBookmarkEntry } from './records';

/** What the list keeps, and the posts themselves. A bookmark whose post is gone stays, to be taken away. */
export const formatListPostBookmark = (list?: ServerPostBookmark[] | null) => ({
  listPostBookmark: mapV2(list, ({ id, post }): PostBookmarkEntry => ({ id, postId: post?.id })),
  posts: mapV2(list, ({ post }) => post ?? []).flat(),
});

/** What the list keeps, and the vouchers themselves by id. The entry of one that is gone says so. */
export const formatListVoucherBookmark = (list?: ServerVoucherBookmark[] | null) => {
  const listVoucherBookmark: VoucherBookmarkEntry[] = [];
  const voucherJson: Record<number, VoucherDetailRecord> = {};
  forOf(list, ({ id, voucherId, voucher }) => {
    const indexAnimation = listVoucherBookmark.length;
    if (voucherId && voucher) {
      listVoucherBookmark.push({ id, voucherId, indexAnimation });
      voucherJson[voucherId] = formatVoucherDetail(voucher);
    } else listVoucherBookmark.push({ id, voucherId: 0, indexAnimation, isGone: true });
  });
  return { listVoucherBookmark, voucherJson };
};
