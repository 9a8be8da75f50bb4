import type { PlaceKind, Resolvers } from '../generated.ts';
import { showMediaById, showMediaList } from '../media/data.ts';
import { isAbout } from '../places/data.ts';
import { averagePoint } from '../places/fields.ts';
import { isIn } from '../places/filter.ts';
import { canSeePlace } from '../places/visible.ts';
import { reviewsOf } from '../posts/visible.ts';
import { hasVisited } from '../visits/data.ts';
import type { Context, Domain, World } from '../world.ts';
import type { TopListRow } from './data.ts';
import { seedTopLists } from './samples.ts';

/** The top lists of one kind in a region; a country has those of all its provinces, and says whose each is. */
export const topListsOf = (world: World, adId: number, kind: PlaceKind) =>
  world.topLists
    .where((list) => list.kind === kind && isIn(world, list, adId))
    .map((list) =>
      list.regionId === adId
        ? list
        : { ...list, name: `${list.name} – ${world.regions.need(list.regionId).name}` },
    );

/** The places of a list that are still there and open, the best first. */
export const placesIn = (context: Context, { kind, placeIds }: Pick<TopListRow, 'kind' | 'placeIds'>) =>
  placeIds.flatMap((id) => {
    const place = context.world.places[kind].get(id);
    return place && !place.blockedAt && canSeePlace(context, place) ? place : [];
  });

/** The list that a place stands in, the place included. */
function neighboursOf(context: Context, kind: PlaceKind, id: number) {
  const list = context.world.topLists.find((row) => row.kind === kind && row.placeIds.includes(id));
  return list ? placesIn(context, list) : [];
}

const resolvers: Resolvers = {
  Query: {
    getTopWhere: (_, { filter }, context) => neighboursOf(context, 'WHERE', filter.id),
    getTopFood: (_, { filter }, context) => neighboursOf(context, 'FOOD', filter.id),
    getTopDrink: (_, { filter }, context) => neighboursOf(context, 'DRINK', filter.id),
    getTopStay: (_, { filter }, context) => neighboursOf(context, 'STAY', filter.id),
  },
  TopList: {
    mediaContents: ({ mediaId }, _, { world }) => showMediaById(world, mediaId),
    data: (list, _, context) => placesIn(context, list),
  },
  TopPlace: {
    coordinates: ({ location }) => location,
    mediaContents: ({ mediaIds }, _, { world }) => showMediaList(world, mediaIds),
    totalReview: (place, _, { world }) => reviewsOf(world, place).length,
    averagePoint: (place, _, { world }) => averagePoint(world, place),
    isVisited: (place, _, { world, viewer }) => !!viewer && hasVisited(world, viewer.id, place),
    isBookmarked: (place, _, { world, viewer }) =>
      world.bookmarks.all().some((row) => row.userId === viewer?.id && isAbout(row, place)),
  },
};

export const topLists: Domain = { seed: seedTopLists, resolvers: [resolvers] };
