import type { GoodsWhere } from '../generated.ts';
import { matches } from '../list.ts';
import { isIn } from '../places/filter.ts';
import { isAccepted } from '../places/visible.ts';
import { Refusal } from '../refusal.ts';
import type { Context } from '../world.ts';
import type { GoodsRow } from './data.ts';

/** Goods as the viewer may see them: those that are locked or wait for approval are their contributor's alone. */
function seenBy({ viewer }: Context, goods: GoodsRow): GoodsRow | undefined {
  if (goods.creatorId === viewer?.id) return goods;
  if (goods.blockedAt || !isAccepted(goods)) return undefined;
  return { ...goods, ...goods.accepted, verifyStatus: 'ACCEPTED', reason: undefined, reasonKey: undefined };
}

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
