/*
 * Answers queries for dishes and for the restaurants that serve one. A dish stores ids only: its
 * pictures are resolved when asked for, and its foodIds become places through placesIn.
 */
import type { Resolvers } from '../generated.ts';
import { page, reviewedPage } from '../list.ts';
import { showMediaList } from '../media/data.ts';
import { placesIn } from '../topLists/index.ts';
import type { Domain } from '../world.ts';
import { seedDishes } from './samples.ts';

const resolvers: Resolvers = {
  Query: {
    /** Those that the home page tells people to try. */
    getSpecialDishes: (_, { dishFilter }, { world }) => page(world.dishes.all(), dishFilter ?? {}),
    // An unknown id answers null here, whereas the restaurants below need the dish to exist.
    getDishById: (_, { id }, { world }) => world.dishes.get(id) ?? null,
    getRestaurantByDishId(_, { dishId, foodFilter }, context) {
      const { foodIds } = context.world.dishes.need(dishId);
      return reviewedPage(placesIn(context, { kind: 'FOOD', placeIds: foodIds }), foodFilter ?? {});
    },
  },
  Dish: {
    mediaContents: ({ mediaIds }, _, { world }) => showMediaList(world, mediaIds),
  },
};

export const dishes: Domain = { seed: seedDishes, resolvers: [resolvers] };
