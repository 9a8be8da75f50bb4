import type { Resolvers, TransportFilter } from '../generated.ts';
import { page } from '../list.ts';
import { showMediaList } from '../media/data.ts';
import { addressOf, openAddress } from '../places/fields.ts';
import { findAmong } from '../places/filter.ts';
import { averageOf, reviewsAbout } from '../posts/visible.ts';
import type { Context, Domain, World } from '../world.ts';
import type { TransportRow } from './data.ts';
import { seedTransports } from './samples.ts';

const reviewsOf = (world: World, { id }: TransportRow) =>
  reviewsAbout(world, ({ transportId }) => transportId === id);
const averagePoint = (world: World, transport: TransportRow) => averageOf(reviewsOf(world, transport));

/** The transports of a region, the most important first: the table is in that order. */
export function findTransports(world: World, { adId, where }: TransportFilter, q?: string) {
  const type = where?.type ?? 'ALL';
  const transports = world.transports.where((transport) => type === 'ALL' || transport.type === type);
  return findAmong(world, transports, { placeSearch: { adId, q } }, (transport) =>
    averagePoint(world, transport),
  );
}

/** What a region's own data and the transports themselves share. */
const shared = {
  latitude: ({ location }: TransportRow) => location.latitude ?? null,
  longitude: ({ location }: TransportRow) => location.longitude ?? null,
  mediaContents: ({ mediaIds }: TransportRow, _args: object, { world }: Context) =>
    showMediaList(world, mediaIds),
  averagePoint: (transport: TransportRow, _args: object, { world }: Context) =>
    averagePoint(world, transport),
  totalReview: (transport: TransportRow, _args: object, { world }: Context) =>
    reviewsOf(world, transport).length,
  website: ({ website }: TransportRow, _args: object, { world }: Context) => openAddress(world, website),
};

const resolvers: Resolvers = {
  Query: {
    getTransportById: (_, { id }, { world }) => world.transports.need(id),
    getTransports: (_, { filter, q }, { world }) =>
      page(findTransports(world, filter ?? {}, q), filter ?? {}),
  },
  TransportWithRelationGraphql: { ...shared, address: ({ location }) => addressOf(location) },
  TransportTop: shared,
};

export const transports: Domain = { seed: seedTransports, resolvers: [resolvers] };
