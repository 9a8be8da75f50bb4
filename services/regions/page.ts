import { findEvents } from '../events/index.ts';
import type { PlaceKind, Resolvers } from '../generated.ts';
import { findGoods } from '../goods/visible.ts';
import { suggestedPlans } from '../plans/suggested.ts';
import { placesIn, topListsOf } from '../topLists/index.ts';
import { findTransports } from '../transports/index.ts';
import { regionTexts } from './texts.ts';

/** How many of each kind come with a region; its further lists begin with the same ones. */
const SHOWN = 10;

/** All that a region, or a whole country, offers. */
export const regionPageResolvers: Resolvers = {
  Query: {
    getAreaTopByCode(_, { filter: { id } }, context) {
      const { world } = context;
      const { name } = world.regions.need(id);
      return {
        ...regionTexts[name],
        where: topListsOf(world, id, 'WHERE'),
        food: topListsOf(world, id, 'FOOD'),
        drink: topListsOf(world, id, 'DRINK'),
        stay: topListsOf(world, id, 'STAY'),
        event: findEvents(world, id).slice(0, SHOWN),
        transport: findTransports(world, { adId: id }).slice(0, SHOWN),
        goods: findGoods(context, { adId: id, verifyStatus: 'ACCEPTED' }).slice(0, SHOWN),
        plan: suggestedPlans(world, id).slice(0, SHOWN),
      };
    },
    /** The best places of each kind: the first ones of every top list before the second ones. */
    getTopMapByCode(_, { filter: { id } }, context) {
      context.world.regions.need(id);
      const best = (kind: PlaceKind) => {
        const lists = topListsOf(context.world, id, kind).map((list) => placesIn(context, list));
        const ranks = Array.from({ length: SHOWN }, (_none, rank) =>
          lists.flatMap((list) => list[rank] ?? []),
        );
        return ranks.flat().slice(0, SHOWN);
      };
      return { where: best('WHERE'), food: best('FOOD'), drink: best('DRINK'), stay: best('STAY') };
    },
  },
};
