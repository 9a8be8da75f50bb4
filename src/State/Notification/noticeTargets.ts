/*
 * Turns the record of a notice into a route name with its params, as a tuple that the press
 * handler spreads into push. findNoticeTarget cuts the kind of place off the notice type, picks a
 * function from the table by what is left and hands it the whole record. An unknown kind, or a
 * missing id where the function checks for one, gives undefined, and then no screen is pushed.
 */
import { lookup } from '@/Config/lookup';
import { ROUTE_NAME } from '@/Navigation/service';
import { toId } from '@/Utils/toId';

import type { NoticeData } from './noticeData';
import {
  lockedGoods,
  lockedPlace,
  lockedPost,
  lockedVoucher,
  refusedGoodsChange,
  refusedPlaceChange,
} from './reasonTargets';
import { goodsIdOf, placeIds, type FindTarget } from './targetIds';

/**
 * A comment id that toId does not accept is left out of the params instead of going along as
 * undefined: '42' and '7' give { id: 42, targetCommentId: 7 }.
 */
const post: FindTarget = ({ targetPostId, commentId, childCommentId }) => {
  const id = toId(targetPostId);
  const targetCommentId = toId(commentId);
  const targetChildCommentId = toId(childCommentId);
  return id === undefined
    ? undefined
    : [
        ROUTE_NAME.POST_DETAIL,
        {
          id,
          ...(targetCommentId && { targetCommentId }),
          ...(targetChildCommentId && { targetChildCommentId }),
        },
      ];
};

const shares: FindTarget = ({ targetPostId }) => {
  const postId = toId(targetPostId);
  return postId ? [ROUTE_NAME.SHARE_STATISTIC, { postId }] : undefined;
};

const followRequests: FindTarget = ({ currentUserId }) => [
  ROUTE_NAME.FOLLOW_REQUEST_LIST,
  { userId: toId(currentUserId) },
];

const profile: FindTarget = (data) => {
  const userId = toId(data.userId);
  return userId ? [ROUTE_NAME.OTHER_PROFILE, { userId, isGoBack: true }] : undefined;
};

/**
 * Counts on placeIds leaving out ids that are not sound: foodId '3' gives { foodId: 3 }, while
 * '-3' gives no key and so no screen.
 */
const place: FindTarget = (data) => {
  const ids = placeIds(data);
  const isKnown = Object.keys(ids).length > 0;
  return isKnown ? [ROUTE_NAME.LOCATION_DETAIL, { data: ids }] : undefined;
};

const goodsDetail: FindTarget = (data) => {
  const id = goodsIdOf(data);
  return id ? [ROUTE_NAME.GOODS_DETAIL, { id }] : undefined;
};

/**
 * Records from readNoticeRecord carry no id inside voucher, so for them voucherId decides.
 */
const voucherDetail: FindTarget = (data) => {
  const voucherId = toId(data.voucher?.id) ?? toId(data.voucherId);
  return voucherId ? [ROUTE_NAME.VOUCHER_DETAIL, { voucherId }] : undefined;
};

/** By the kind of notice; those of places go without the kind of place at their end. */
const TARGETS = lookup<FindTarget>({
  LIKE_POST: post,
  REACT_POST: post,
  MENTION_POST: post,
  COMMENT_POST: post,
  LIKE_COMMENT: post,
  REACT_COMMENT: post,
  MENTION_COMMENT: post,
  REPLY_COMMENT: post,
  LIKE_REPLY_COMMENT: post,
  REACT_REPLY_COMMENT: post,
  POST_UNBLOCKED: post,
  POST_BLOCKED: lockedPost,
  SHARE_POST: shares,
  FOLLOW_USER: followRequests,
  ACCEPTED_FOLLOW: profile,
  LOCATION_APPROVE: place,
  LOCATION_APPROVE_EDIT: place,
  LOCATION_REJECT: place,
  LOCATION_UNBLOCKED: place,
  LOCATION_UPDATED: place,
  LOCATION_BLOCKED: lockedPlace,
  LOCATION_REJECT_EDIT: refusedPlaceChange,
  GOODS_APPROVE: goodsDetail,
  GOODS_APPROVE_EDIT: goodsDetail,
  GOODS_REJECT: goodsDetail,
  GOODS_UNBLOCKED: goodsDetail,
  GOODS_UPDATED: goodsDetail,
  GOODS_BLOCKED: lockedGoods,
  GOODS_REJECT_EDIT: refusedGoodsChange,
  FEEDBACK_REPLY: () => [ROUTE_NAME.PROFILE_FEEDBACK],
  VOUCHER_APPROVE: voucherDetail,
  VOUCHER_UNBLOCKED: voucherDetail,
  VOUCHER_UPDATED: voucherDetail,
  VOUCHER_BLOCKED: lockedVoucher,
});

/**
 * LOCATION_APPROVE_EDIT_FOOD becomes LOCATION_APPROVE_EDIT; LOCATION_UPDATED has no such end and
 * stays whole.
 */
const PLACE_KIND = /^(LOCATION_.+)_(?:WHERE|DRINK|FOOD|STAY)$/;

/** The screen that a notice opens; nothing for kinds that this app does not know. */
export const findNoticeTarget = (data: NoticeData) =>
  TARGETS[String(data.notificationType).replace(PLACE_KIND, '$1')]?.(data);
