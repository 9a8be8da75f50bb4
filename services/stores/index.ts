import type { Resolvers } from '../generated.ts';
import { page } from '../list.ts';
import { showMediaList } from '../media/data.ts';
import { addressOf, openAddress } from '../places/fields.ts';
import { findAmong } from '../places/filter.ts';
import { averageOf, reviewsAbout } from '../posts/visible.ts';
import type { Domain, World } from '../world.ts';
import type { StoreRow } from './data.ts';
import { seedStores } from './samples.ts';

const reviewsOf = (world: World, { id }: StoreRow) => reviewsAbout(world, ({ storeId }) => storeId === id);
const averagePoint = (world: World, store: StoreRow) => averageOf(reviewsOf(world, store));

const resolvers: Resolvers = {
  Query: {
    getStoreById: (_, { id }, { world }) => world.stores.need(id),
    getTopStoreV2(_, { filter }, { world }) {
      const found = findAmong(world, world.stores.all(), filter, (store) => averagePoint(world, store));
      const { count, data } = page(found, filter);
      return { count, data: data.map((store) => ({ id: store.id, store })) };
    },
  },
  StoreWithRelationGraphql: {
    address: ({ location }) => addressOf(location),
    mediaContents: ({ mediaIds }, _, { world }) => showMediaList(world, mediaIds),
    open: ({ openAt }) => openAt ?? null,
    close: ({ closeAt }) => closeAt ?? null,
    averagePoint: (store, _, { world }) => averagePoint(world, store),
    totalReview: (store, _, { world }) => reviewsOf(world, store).length,
    website: ({ website }, _, { world }) => openAddress(world, website),
  },
};

export const stores: Domain = { seed: seedStores, resolvers: [resolvers] };
