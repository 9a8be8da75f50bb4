/*
 * Turns a stored notice into what the GraphQL schema calls a Notification, looking up the records
 * behind its ids at the time of asking. The lookups for place, goods, voucher and post each lay
 * the notice's reasons over the record, and the push messages use them too. A record that is not
 * found stays undefined.
 */
import type { ResolversTypes } from '../generated.ts';
import { findPlace, targetOf } from '../places/data.ts';
import { canRead } from '../posts/visible.ts';
import type { Context, World } from '../world.ts';
import type { NotificationRow } from './data.ts';

/** What a notice is about, with the reasons that it was sent for. */
const withReasons = <Row extends object>(row: Row | undefined, { reasons }: NotificationRow) =>
  row && {
    ...row,
    reason: reasons?.reason,
    reasonKey: reasons?.reasonKey,
    reasonBlockKey: reasons?.reasonKey,
    blockMessage: reasons?.reason,
    reasonBlockMessage: reasons?.reason,
  };

/**
 * The result is a copy, so the stored place keeps its own fields. The reasons of the notice
 * replace those of the record even when it has none, and then they become undefined.
 */
export const placeOf = (world: World, notice: NotificationRow) =>
  withReasons(findPlace(world, notice), notice);
/**
 * Goods are held by the notice itself and not looked up by id.
 */
export const goodsOf = (notice: NotificationRow) => withReasons(notice.goods, notice);
export const voucherOf = (world: World, notice: NotificationRow) =>
  withReasons(world.vouchers.get(notice.voucherId), notice);
export const postOf = (context: Context, notice: NotificationRow) => {
  const post = context.world.posts.get(notice.postId);
  return post && canRead(context, post) ? withReasons(post, notice) : undefined;
};

/**
 * Names the field of a Notification that gets the place. SPA has none, and a notice without a
 * place is treated like it, so neither the place field nor locationRequest is filled.
 */
const PLACE_FIELDS = { WHERE: 'where', FOOD: 'food', DRINK: 'drink', STAY: 'stay', SPA: undefined } as const;

export function showNotice(context: Context, notice: NotificationRow): ResolversTypes['Notification'] {
  const { world } = context;
  const { id, userId, notificationType, status, createdAt, lastEmoticonType, participantIds } = notice;
  const field = PLACE_FIELDS[targetOf(notice)?.kind ?? 'SPA'];
  const targetPost = postOf(context, notice);
  return {
    id,
    userId,
    notificationType,
    status,
    createdAt,
    updatedAt: createdAt,
    lastEmoticonType,
    notificationFor: 'USER',
    read: status === 'BEFORE',
    participants: participantIds?.join(','),
    content: notificationType === 'POST_UNBLOCKED' ? targetPost?.rawContent : undefined,
    eventCreator: world.accounts.get(notice.creatorId),
    targetPostId: notice.postId,
    targetPost,
    comment: world.comments.get(notice.commentId),
    childComment: world.comments.get(notice.childCommentId),
    whereId: notice.whereId,
    foodId: notice.foodId,
    drinkId: notice.drinkId,
    stayId: notice.stayId,
    ...(field && { [field]: placeOf(world, notice) }),
    locationRequest: field && notice.reasons && { id, reason: notice.reasons.reason, mediaContents: [] },
    goods: goodsOf(notice),
    voucher: voucherOf(world, notice),
  };
}
