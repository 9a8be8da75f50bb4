/*
 * Turns notices as the server sends them into the records of the notification list.
 * `formatNotificationList` passes each through `formatNotification`, which takes its words from
 * `./wording` and lets helpers build the place and the reasons for a block. Missing names of goods
 * and vouchers and missing reasons become empty strings, while missing ids stay undefined.
 */
import { NOTIFICATION_STATUS, NOTIFICATION_SYSTEM, NOTIFICATION_TYPE } from '@/Config/notifications';
import type { ServerNotification } from '@/Services/documents';
import { Images } from '@/Themes/images';
import { formatMentionContent } from '@/Utils/textPatterns';

import { getKeyLocationType } from '../Location';
import type { NotificationListItem } from './records';
import { getNoticeContent, getNoticeText } from './wording';

/**
 * These kinds lose the avatar along with the name, as `showName` decides on both.
 */
const withoutName: string[] = [NOTIFICATION_TYPE.POST_BLOCKED, NOTIFICATION_TYPE.POST_UNBLOCKED];

const formatReasons = (record?: ServerNotification['goods']) => ({
  reason: record?.reason ?? '',
  reasonKey: record?.reasonKey ?? '',
  reasonBlockKey: record?.reasonBlockKey ?? '',
  blockMessage: record?.blockMessage ?? '',
});

const formatPlace = (notice: ServerNotification): NotificationListItem['location'] => {
  const { key } = getKeyLocationType(notice);
  // For a spa nothing is looked up on the notice, so the result has no id or name, and empty
  // reasons.
  const place = key === 'spa' ? undefined : notice[key];
  return {
    id: place?.id,
    name: place?.name,
    reasonBlockKey: place?.reasonBlockKey ?? '',
    blockMessage: place?.blockMessage ?? '',
  };
};

/**
 * `indexAnimation` is the position that `map` hands over, so it starts at 0 again for each list
 * that is formatted.
 */
const formatNotification = (notice: ServerNotification, indexAnimation: number): NotificationListItem => {
  const { notificationType, eventCreator, goods, voucher } = notice;
  // Counts those beyond the first: '2,3,4' gives 2, while '2', an empty text and null give 0.
  const participants = notice.participants ? notice.participants.split(',').length - 1 : 0;
  const isNotificationSystem = (NOTIFICATION_SYSTEM as string[]).includes(notificationType);
  const showName = !withoutName.includes(notificationType);
  // Text that is not empty gets a colon in front below, so 'Đẹp quá' becomes ': Đẹp quá'; empty
  // text stays without one.
  const content = formatMentionContent(getNoticeContent(notice));
  // For system notices and the kinds without a name, `image` and `imageBlur` are absent as keys,
  // since spreading `false` adds nothing. For the rest, a missing or empty avatar address falls
  // back to the default picture.
  return {
    message: getNoticeText(notice, participants),
    participants,
    isNotificationSystem,
    content: content && `: ${content}`,
    id: notice.id,
    name: eventCreator?.name,
    userId: eventCreator?.id,
    ...(!isNotificationSystem &&
      showName && {
        image: eventCreator?.avatar?.urlTiny || Images.avatarDefault,
        imageBlur: eventCreator?.avatar?.urlBlur,
      }),
    read: notice.status === NOTIFICATION_STATUS.BEFORE,
    notificationType,
    updatedAt: notice.updatedAt,
    createdAt: notice.createdAt,
    indexAnimation,
    targetPostId: notice.targetPostId,
    targetPost: notice.targetPost,
    commentId: notice.comment?.id,
    childCommentId: notice.childComment?.id,
    lastEmoticonType: notice.lastEmoticonType,
    currentUserId: notice.userId,
    status: notice.status,
    showName,
    location: formatPlace(notice),
    drinkId: notice.drinkId,
    stayId: notice.stayId,
    whereId: notice.whereId,
    foodId: notice.foodId,
    goods: { id: goods?.id, name: goods?.name ?? '', ...formatReasons(goods) },
    voucher: {
      id: voucher?.id,
      name: voucher?.name ?? '',
      reasonBlockKey: voucher?.reasonBlockKey ?? '',
      reasonBlockMessage: voucher?.reasonBlockMessage ?? '',
    },
    goodsId: goods?.id,
    voucherId: voucher?.id,
    locationRequest: notice.locationRequest,
  };
};

/**
 * Null, undefined or anything else that is no array gives an empty list, so callers can pass an
 * answer on unchecked.
 */
export const formatNotificationList = (notices?: ServerNotification[] | null) =>
  Array.isArray(notices) ? notices.map(formatNotification) : [];
