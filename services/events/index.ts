/*
 * Answers queries for events, one by id or a page of those in a region. Both go to the festivals
 * table, which seedEvents fills, and pictures are resolved from the stored ids when asked for.
 */
import type { Resolvers } from '../generated.ts';
import { page } from '../list.ts';
import { showMediaList } from '../media/data.ts';
import { isIn } from '../places/filter.ts';
import type { Context, Domain, World } from '../world.ts';
import type { EventRow } from './data.ts';
import { seedEvents } from './samples.ts';

/** The events of a region, the most important first: the table is in that order. */
export const findEvents = (world: World, adId?: number | null) =>
  world.festivals.where((event) => adId == null || isIn(world, event, adId));

/**
 * Shared by both event types below, whose parent object is the stored row in either case.
 */
const mediaContents = ({ mediaIds }: EventRow, _args: object, { world }: Context) =>
  showMediaList(world, mediaIds);

const resolvers: Resolvers = {
  Query: {
    getEventById: (_, { id }, { world }) => world.festivals.need(id),
    getEvents: (_, { filter }, { world }) => page(findEvents(world, filter?.where?.adId), filter ?? {}),
  },
  EventWithRelationGraphql: { mediaContents },
  EventTop: { mediaContents },
};

export const events: Domain = { seed: seedEvents, resolvers: [resolvers] };
