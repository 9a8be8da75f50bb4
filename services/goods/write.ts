import { PEOPLE } from '../accounts/samples.ts';
import { signedIn } from '../accounts/sessions.ts';
import { pickGiven, readMedia, readName } from '../contributions/input.ts';
import type { Resolvers, UpdateGoodsRequest } from '../generated.ts';
import { isAccepted } from '../places/visible.ts';
import { Refusal } from '../refusal.ts';
import type { Context, World } from '../world.ts';
import type { GoodsRow } from './data.ts';

function readRegion({ regions }: World, adId?: number | null) {
  if (adId == null) return {};
  if (regions.need(adId).level !== 2) throw new Refusal('BAD_REQUEST');
  return { regionId: adId };
}

/** Goods have one price, which is sent as the lowest and the highest. */
function readPrice({ minPrice, maxPrice }: UpdateGoodsRequest) {
  const price = minPrice ?? maxPrice;
  if (price != null && price < 0) throw new Refusal('BAD_REQUEST');
  return minPrice === undefined && maxPrice === undefined ? {} : { price: price ?? undefined };
}

const readGoods = (world: World, input: UpdateGoodsRequest, userId: number, known?: number[]) => ({
  ...pickGiven(input, ['currencyId', 'measurementId']),
  ...(input.content !== undefined && { content: input.content ?? '' }),
  ...readRegion(world, input.adId),
  ...readPrice(input),
  ...readMedia(world, input, userId, known),
  ...readName(input),
});

function needOwn(context: Context, id: number) {
  const viewer = signedIn(context);
  const goods = context.world.goods.need(id);
  if (goods.creatorId !== viewer.id) throw new Refusal('PERMISSION_DENIED');
  return goods;
}

/** Everybody else goes on seeing accepted goods as they were, until the change is accepted too. */
function update(context: Context, id: number, input: UpdateGoodsRequest): GoodsRow {
  const goods = needOwn(context, id);
  const { regionId, name, content, mediaIds, price, currencyId, measurementId } = goods;
  const before = { regionId, name, content, mediaIds, price, currencyId, measurementId, ...goods.accepted };
  const known = [...mediaIds, ...before.mediaIds];
  const wanted = readGoods(context.world, input, goods.creatorId, known);
  const review = isAccepted(goods)
    ? ({ verifyStatus: 'EDIT_REQUESTED', accepted: before } as const)
    : ({ verifyStatus: 'REQUESTED' } as const);
  return Object.assign(goods, wanted, review, { reason: undefined, reasonKey: undefined });
}

/** Accepted goods stay for everybody and pass to the administration; any others are gone. */
function remove(context: Context, id: number) {
  const { world } = context;
  const goods = needOwn(context, id);
  if (isAccepted(goods)) {
    const now = { creatorId: PEOPLE.official, verifyStatus: 'ACCEPTED', accepted: undefined } as const;
    Object.assign(goods, goods.accepted, now, { reason: undefined, reasonKey: undefined });
    return true;
  }
  for (const comment of world.comments.where(({ goodsId }) => goodsId === id))
    world.comments.delete(comment.id);
  return world.goods.delete(id);
}

export const goodsWriteResolvers: Resolvers = {
  Mutation: {
    createGoods(_, { input }, context) {
      const { id } = signedIn(context);
      const { world } = context;
      return world.goods.add({
        creatorId: id,
        regionId: input.adId,
        name: input.name,
        content: '',
        createdAt: new Date().toISOString(),
        mediaIds: [],
        verifyStatus: 'REQUESTED',
        ...readGoods(world, input, id),
      });
    },
    updateGoodsById: (_, { id, data }, context) => update(context, id, data),
    deleteGoods: (_, { id }, context) => remove(context, id),
  },
};
