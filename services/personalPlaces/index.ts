import { signedIn } from '../accounts/sessions.ts';
import type { Resolvers } from '../generated.ts';
import { byTime, page } from '../list.ts';
import { showMediaList } from '../media/data.ts';
import { findAmong } from '../places/filter.ts';
import type { Domain } from '../world.ts';
import { seedPersonalPlaces } from './samples.ts';

const resolvers: Resolvers = {
  Query: {
    /** Without a filter it gives all places: the map asks for an area. */
    getPersonalLocations(_, { personalLocationFilter: filter, personalLocationSearch: search }, context) {
      const { world } = context;
      const { id } = signedIn(context);
      const own = world.personalPlaces.where(({ userId }) => userId === id);
      const { q, coordinates, distance } = search ?? {};
      const found = findAmong(world, own, { placeSearch: { q, coordinates, distance } }, () => null);
      return page(byTime(found, filter?.order), filter ?? { limit: found.length });
    },
  },
  PersonalLocation: {
    mediaContents: ({ mediaIds }, _, { world }) => showMediaList(world, mediaIds),
  },
};

export const personalPlaces: Domain = { seed: seedPersonalPlaces, resolvers: [resolvers] };
