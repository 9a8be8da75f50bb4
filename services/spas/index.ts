import type { Resolvers } from '../generated.ts';
import { page } from '../list.ts';
import { findPlaces } from '../places/search.ts';
import type { Domain } from '../world.ts';

const resolvers: Resolvers = {
  Query: {
    getTopSpa(_, { filter }, context) {
      const { count, data } = page(findPlaces(context, 'SPA', filter), filter);
      return { count, data: data.map((spa) => ({ spa })) };
    },
  },
};

export const spas: Domain = { resolvers: [resolvers] };
