import { signedIn } from '../accounts/sessions.ts';
import type { Resolvers } from '../generated.ts';
import { byTime, reviewedPage } from '../list.ts';
import { showMediaList } from '../media/data.ts';
import type { Context, Domain } from '../world.ts';
import type { GoodsRow } from './data.ts';
import { seedGoods } from './samples.ts';
import { findGoods, needGoods } from './visible.ts';
import { goodsWriteResolvers } from './write.ts';

/** What the goods themselves and those of a region's own data share. */
const shared = {
  mediaContents: ({ mediaIds }: GoodsRow, _args: object, { world }: Context) =>
    showMediaList(world, mediaIds),
  minPrice: ({ price }: GoodsRow) => price ?? null,
  maxPrice: ({ price }: GoodsRow) => price ?? null,
};

const resolvers: Resolvers = {
  Query: {
    getMyGoods(_, { filter }, context) {
      const { id } = signedIn(context);
      const own = context.world.goods.where(({ creatorId }) => creatorId === id);
      return reviewedPage(byTime(own, filter?.order), filter ?? {});
    },
    getGoods(_, { filter, q }, context) {
      const found = findGoods(context, filter?.where ?? {}, q);
      const isByTime = filter?.order?.[0]?.startsWith('createdAt');
      return reviewedPage(isByTime ? byTime(found, filter?.order) : found, filter ?? {});
    },
    getGoodsById: (_, { id }, context) => needGoods(context, id),
  },
  GoodsWithRelationGraphql: {
    ...shared,
    administrativeDivision: ({ regionId }, _, { world }) => world.regions.get(regionId) ?? null,
    creator: ({ creatorId }, _, { world }) => world.accounts.get(creatorId) ?? null,
  },
  GoodsTop: { ...shared, userid: ({ creatorId }) => creatorId },
};

export const goods: Domain = { seed: seedGoods, resolvers: [resolvers, goodsWriteResolvers] };
