/*
 * Stores a notice and, if its receiver wants that kind, emits a "push" event with a title, a
 * wording and a flat set of texts. The settings decide over the push alone, since the notice is in
 * the list either way. The records are looked up through the same functions that fill the list, so
 * both show the same reasons.
 */
import type { NotificationSettings } from '../generated.ts';
import { showMediaById } from '../media/data.ts';
import type { World } from '../world.ts';
import { ALL_ON, type NotificationRow } from './data.ts';
import { goodsOf, placeOf, postOf, voucherOf } from './show.ts';
import { isOfSystem, wordingOf } from './texts.ts';

/** The switch that rules over a kind. */
function switchOf(kind: string): keyof NotificationSettings {
  if (kind === 'FOLLOW_USER') return 'isFollowRequest';
  if (kind === 'ACCEPTED_FOLLOW') return 'isFollowAccept';
  if (kind === 'MESSAGE') return 'isMessage';
  // What is left falls to two switches: POST_BLOCKED goes by isSystem, while LIKE_POST and
  // LIKE_COMMENT go by isPost.
  return isOfSystem(kind) ? 'isSystem' : 'isPost';
}

export const isWanted = ({ notificationSettings }: World, userId: number, kind: string) =>
  (notificationSettings.get(userId) ?? ALL_ON)[switchOf(kind)];

/** Notices that are unread and came after the user last opened the list. */
export const countNew = (world: World, id: number) =>
  world.notifications.where(
    ({ userId, status, createdAt }) =>
      userId === id && status === 'NEW' && Date.parse(createdAt) > (world.notificationsSeen.get(id) ?? 0),
  ).length;

const json = (value: object | undefined) => value && JSON.stringify(value);

/** A push message carries texts only: records go as JSON, and what is missing is left out. */
function dataOf(world: World, notice: NotificationRow) {
  const { whereId, foodId, drinkId, stayId, reasons } = notice;
  const viewer = world.accounts.need(notice.userId);
  const creator = world.accounts.get(notice.creatorId);
  // Whether a post may be read is judged for the receiver, not for whoever caused the notice. An
  // unreadable post is left out of the data.
  const post = postOf({ world, viewer }, notice);
  const place = placeOf(world, notice);
  const goods = goodsOf(notice);
  const voucher = voucherOf(world, notice);
  // The post's reasonBlockKey is turned into JSON twice: "A,B" becomes the text ["A","B"] within
  // the outer record, and no key gives an empty list. Places and vouchers keep the codes joined by
  // commas.
  const fields = {
    notificationType: notice.notificationType,
    id: notice.id,
    createdAt: notice.createdAt,
    countNew: countNew(world, notice.userId),
    currentUserId: notice.userId,
    userId: notice.creatorId,
    picture: showMediaById(world, creator?.avatarId)?.urlTiny,
    targetPostId: notice.postId,
    commentId: notice.commentId,
    childCommentId: notice.childCommentId,
    whereId,
    foodId,
    drinkId,
    stayId,
    goodsId: goods?.id,
    voucherId: voucher?.id,
    targetPost: json(
      post && {
        reasonBlockKey: JSON.stringify(reasons?.reasonKey?.split(',') ?? []),
        blockMessage: post.blockMessage,
      },
    ),
    location: json(
      place && { name: place.name, reasonBlockKey: place.reasonBlockKey, blockMessage: place.blockMessage },
    ),
    locationRequest: json(place && { reason: reasons?.reason }),
    goods: json(goods),
    voucher: json(
      voucher && {
        name: voucher.name,
        reasonBlockKey: voucher.reasonBlockKey,
        reasonBlockMessage: voucher.reasonBlockMessage,
      },
    ),
  };
  // Drops null and undefined but keeps 0 and false, so a countNew of 0 arrives as "0".
  return Object.fromEntries(
    Object.entries(fields).flatMap(([name, value]) => (value == null ? [] : [[name, String(value)]])),
  );
}

/** Puts a notice on top of somebody's list and pushes it to their devices. */
export function notify(world: World, notice: Omit<NotificationRow, 'id' | 'status' | 'createdAt'>) {
  // Added before the data is built, because the push needs the new id and its countNew should
  // include this notice.
  const added = world.notifications.add({
    ...notice,
    status: 'NEW',
    createdAt: new Date().toISOString(),
  });
  const { userId, notificationType } = added;
  if (isWanted(world, userId, notificationType)) {
    const { settings } = world.accounts.need(userId);
    // The first record found gives the name for the wording; kinds about posts or follows have
    // none and get an empty text.
    const name = (placeOf(world, added) ?? goodsOf(added) ?? voucherOf(world, added))?.name ?? '';
    world.events.emit('push', {
      to: [userId],
      notification: {
        title: world.accounts.get(added.creatorId)?.name ?? 'Tavuro',
        body: wordingOf(notificationType, name, settings?.language),
      },
      data: dataOf(world, added),
    });
  }
  return added;
}
