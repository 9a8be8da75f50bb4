import type { ServerPostBookmark, ServerVoucherBookmark } from '@/Services/documents';
import { filterV2, forOf } from '@/Utils/lists';

import { formatVoucherDetail, type VoucherDetailRecord } from '../Voucher/formatters';
import type { PostBookmarkEntry, VoucherBookmarkEntry } from './records';

/** What the list keeps, and the posts themselves. A bookmark whose post is gone is left out. */
export const formatListPostBookmark = (list?: ServerPostBookmark[] | null) => {
  const saved = filterV2(list, ({ post }) => post);
  return {
    listPostBookmark: saved.map(({ id, post }): PostBookmarkEntry => ({ id, postId: post!.id })),
    posts: saved.map(({ post }) => post!),
  };
};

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
