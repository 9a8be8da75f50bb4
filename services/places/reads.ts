/*
 * Answers reads of places by id under the rule of `canSeePlace`. A single read refuses when the
 * viewer may not see the place, while a read of many drops such ids silently, so its lists can be
 * shorter than those asked for.
 */
import type { PlaceByIdsRequest, PlaceKind, Resolvers } from '../generated.ts';
import { Refusal } from '../refusal.ts';
import type { Context } from '../world.ts';
import { canSeePlace, needPlace } from './visible.ts';

/** Those that are there and may be seen, in the order of their ids. */
const findAll = (context: Context, kind: PlaceKind, ids: PlaceByIdsRequest['where']) =>
  (ids ?? []).flatMap((id) => {
    const place = context.world.places[kind].get(id);
    return place && canSeePlace(context, place) ? place : [];
  });

export const placeReadResolvers: Resolvers = {
  Query: {
    getLocationsByIdWithType(_, { id, filter }, context) {
      if (!filter) throw new Refusal('BAD_REQUEST');
      const place = needPlace(context, filter.locationType, id);
      // The kind names the field: a STAY place comes back as `{ stay: place }`.
      return { [place.kind.toLowerCase()]: place };
    },
    getPlacesByIds: (_, { ids }, context) => ({
      where: findAll(context, 'WHERE', ids.where),
      food: findAll(context, 'FOOD', ids.food),
      drink: findAll(context, 'DRINK', ids.drink),
      stay: findAll(context, 'STAY', ids.stay),
      spa: findAll(context, 'SPA', ids.spa),
    }),
  },
};
