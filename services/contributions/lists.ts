/*
 * Answers the lists of contributed places and the totals of the signed-in user. The five place
 * queries differ in their kind alone and share listPlaces, which narrows by contributor and
 * visibility, then searches, orders and cuts out a page. The totals are counted straight from the
 * tables.
 */
import { signedIn } from '../accounts/sessions.ts';
import type { FullLocationSearch, PlaceKind, Resolvers } from '../generated.ts';
import { byTime, reviewedPage } from '../list.ts';
import { findAmong } from '../places/filter.ts';
import { canSeePlace } from '../places/visible.ts';
import type { Context } from '../world.ts';

type Filter = { offset?: number | null; limit?: number | null; order?: string[] | null } | null;

/** Places of a kind, of one contributor when the search names one: others see only what was accepted. */
function listPlaces(context: Context, kind: PlaceKind, filter?: Filter, search?: FullLocationSearch | null) {
  const { q, userId, coordinates, distance } = search ?? {};
  const { world } = context;
  // Without a userId the places of all contributors get as far as canSeePlace. This runs before
  // the paging, so a hidden place takes up no room on a page.
  const places = world.places[kind].where(
    (place) => (userId == null || place.location.userId === userId) && canSeePlace(context, place),
  );
  const found = findAmong(world, places, { placeSearch: { q, coordinates, distance } }, () => null);
  return reviewedPage(byTime(found, filter?.order), filter ?? {});
}

export const contributionListResolvers: Resolvers = {
  Query: {
    getContributeStatistic(_root, _args, context) {
      const { id } = signedIn(context);
      const { places, posts, goods } = context.world;
      // The status plays no part: two accepted FOOD places and one that still waits make totalFood
      // 3. An accepted place that its contributor deleted has passed to another userId and no
      // longer counts.
      const count = (kind: PlaceKind) => places[kind].where(({ location }) => location.userId === id).length;
      return {
        totalWhere: count('WHERE'),
        totalFood: count('FOOD'),
        totalDrink: count('DRINK'),
        totalStay: count('STAY'),
        totalSpa: count('SPA'),
        // As many as the list of them has, which leaves out those of the profile alone.
        totalPost: posts.where(
          (post) => post.creatorId === id && post.postType === 'REVIEW' && post.isPublicCommunity,
        ).length,
        totalGoods: goods.where(({ creatorId }) => creatorId === id).length,
      };
    },
    getWheres: (_, { whereFilter, whereSearch }, context) =>
      listPlaces(context, 'WHERE', whereFilter, whereSearch),
    getFoods: (_, { foodFilter, foodSearch }, context) => listPlaces(context, 'FOOD', foodFilter, foodSearch),
    getDrinks: (_, { drinkFilter, drinkSearch }, context) =>
      listPlaces(context, 'DRINK', drinkFilter, drinkSearch),
    getStays: (_, { stayFilter, staySearch }, context) => listPlaces(context, 'STAY', stayFilter, staySearch),
    getSpas: (_, { spaFilter, spaSearch }, context) => listPlaces(context, 'SPA', spaFilter, spaSearch),
  },
};
