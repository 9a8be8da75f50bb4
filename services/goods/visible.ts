import type { GoodsWhere } from '../generated.ts';
import { matches } from '../list.ts';
import { isIn } from '../places/filter.ts';
import { isAccepted, seenBy } from '../places/visible.ts';
import { Refusal } from '../refusal.ts';
import type { Context } from '../world.ts';
import type { GoodsRow } from './data.ts';

export function needGoods(context: Context, id: number) {
  const goods = seenBy(context, context.world.goods.need(id));
  if (!goods) throw new Refusal('OBJECT_NOT_FOUND');
  return goods;
}

/** The goods of a region, or of a country, the most important first: they stand in that order. */
export function findGoods(
  context: Context,
  { adId, userId, verifyStatus }: GoodsWhere,
  q?: string | null,
): GoodsRow[] {
  const hasStatus = (goods: GoodsRow) =>
    verifyStatus === 'ACCEPTED' ? isAccepted(goods) : !verifyStatus || goods.verifyStatus === verifyStatus;
  return context.world.goods
    .all()
    .flatMap((goods) => seenBy(context, goods) ?? [])
    .filter(
      (goods) =>
        !goods.blockedAt &&
        hasStatus(goods) &&
        (adId == null || isIn(context.world, goods, adId)) &&
        (userId == null || goods.creatorId === userId) &&
        matches(goods.name, q),
    );
}
