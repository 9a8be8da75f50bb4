/*
 * Builds the targets for notices of a lock or a refused change. Each function takes names and
 * reasons from its part of the record, makes one translated sentence of them, mostly through
 * getReasonText, and returns it with the route that shows it. Unlike the detail targets, these
 * return a screen even when an id is missing, since the text is what they have to show.
 */
import { REASON_TYPE } from '@/Config/blockReasons';
import { t } from '@/Locales';
import { ROUTE_NAME } from '@/Navigation/service';
import { toId } from '@/Utils/toId';

import { getReasonText } from './reasonText';
import { goodsIdOf, placeIds, type FindTarget } from './targetIds';

/* Notices that something was locked or a change refused: their screens get the whole text to show. */

export const lockedPost: FindTarget = ({ targetPostId, createdAt, targetPost }) => [
  ROUTE_NAME.NOTIFICATION_FEEDBACK_POST,
  {
    postId: toId(targetPostId),
    createdAt,
    reason: t('notification.admin.blocked.description', {
      reason: getReasonText({
        reasonKey: targetPost?.reasonBlockKey,
        otherReason: targetPost?.blockMessage,
        type: REASON_TYPE.BLOCK_POST,
      }),
    }),
  },
];

/**
 * The readable reasons go into content, while reason carries the raw code in quotes, as
 * "SHUTDOWN". A missing name becomes empty text in the sentence but stays undefined in the params.
 */
export const lockedPlace: FindTarget = (data) => {
  const { name, reasonBlockKey, blockMessage } = data.location ?? {};
  const reason = getReasonText({
    reasonKey: reasonBlockKey,
    otherReason: blockMessage,
    type: REASON_TYPE.LOCATION,
  });
  return [
    ROUTE_NAME.NOTIFICATION_LOCATION_NOT_AVAILABLE,
    {
      ...placeIds(data),
      createdAt: data.createdAt,
      content: t('notification.location.blocked', { locationName: name ?? '', reason }),
      name,
      reason: `"${reasonBlockKey ?? ''}"`,
    },
  ];
};

/**
 * The reason here is free text without codes, so getReasonText is not used: Wrong pin is put in
 * quotes, both inside the sentence and on its own.
 */
export const refusedPlaceChange: FindTarget = ({ location, locationRequest }) => {
  const reason = `"${locationRequest?.reason ?? ''}"`;
  const locationName = location?.name ?? '';
  return [
    ROUTE_NAME.REASON_BOX,
    {
      content: t('notification.location.edit.rejected.reason', { locationName, reason }),
      name: location?.name,
      reason,
    },
  ];
};

export const lockedGoods: FindTarget = (data) => {
  const { name, reasonBlockKey, blockMessage } = data.goods ?? {};
  const reason = getReasonText({
    reasonKey: reasonBlockKey,
    otherReason: blockMessage,
    type: REASON_TYPE.GOODS,
  });
  return [
    ROUTE_NAME.NOTIFICATION_GOODS_NOT_AVAILABLE,
    {
      content: t('notification.goods.blocked.reason', { goodsName: name ?? '', reason }),
      name,
      id: goodsIdOf(data),
      createdAt: data.createdAt,
    },
  ];
};

/**
 * Reads reasonKey and reason, where lockedGoods reads reasonBlockKey and blockMessage. FAKE with
 * Too cheap gives a colon, a paragraph for the code and then "- Too cheap".
 */
export const refusedGoodsChange: FindTarget = ({ goods }) => {
  const { name, reasonKey, reason: otherReason } = goods ?? {};
  const reason = getReasonText({ reasonKey, otherReason, type: REASON_TYPE.GOODS });
  return [
    ROUTE_NAME.REASON_BOX,
    {
      content: t('notification.goods.rejected.edit.reason', { goodsName: name ?? '', reason }),
      name,
    },
  ];
};

/**
 * The free text of a voucher is called reasonBlockMessage, not blockMessage as for posts, places
 * and goods.
 */
export const lockedVoucher: FindTarget = ({ voucher }) => {
  const { name, reasonBlockKey, reasonBlockMessage } = voucher ?? {};
  const reason = getReasonText({
    reasonKey: reasonBlockKey,
    otherReason: reasonBlockMessage,
    type: REASON_TYPE.BLOCK_VOUCHER,
  });
  return [
    ROUTE_NAME.REASON_BOX,
    { content: t('notification.voucher.blocked.reason', { voucherName: name ?? '', reason }), name },
  ];
};
