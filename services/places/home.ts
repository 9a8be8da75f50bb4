import type { Resolvers } from '../generated.ts';
import { page, reviewedPage } from '../list.ts';
import { showMediaById } from '../media/data.ts';
import { reviewsOf } from '../posts/visible.ts';
import type { World } from '../world.ts';
import { isAbout, type PlaceRow } from './data.ts';
import { findPlaces } from './search.ts';

/** How many people saved, visited or reviewed a place. */
const popularity = (world: World, place: PlaceRow) =>
  [world.bookmarks.all(), world.visits.all()].flat().filter((row) => isAbout(row, place)).length +
  reviewsOf(world, place).length;

/** The lists that the home page opens with. */
export const homeResolvers: Resolvers = {
  Query: {
    /** Provinces and cities with a picture of their own, in their table's order: the best known first. */
    getFamousPlaces(_, { filter }, { world }) {
      const famous = world.regions.where(({ level, mediaIds }) => level === 2 && mediaIds.length > 0);
      const { count, data } = page(famous, filter ?? {});
      const shown = data.map(({ id, name, latitude, longitude, mediaIds }) => {
        const mediaContents = showMediaById(world, mediaIds[0]);
        return { adId: id, name, latitude, longitude, mediaContents };
      });
      return { count, data: shown };
    },
    getFavoritePlaces(_, { filter }, context) {
      const ranked = findPlaces(context, 'WHERE', {}).map((place) => ({
        place,
        value: popularity(context.world, place),
      }));
      const places = ranked.toSorted((a, b) => b.value - a.value).map(({ place }) => place);
      return reviewedPage(places, filter ?? {});
    },
    getSpecialStay: (_, { filter }, context) =>
      reviewedPage(findPlaces(context, 'STAY', { placeSort: { averagePoint: 'DESC' } }), filter ?? {}),
  },
};
