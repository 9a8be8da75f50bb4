import { signedIn } from '../accounts/sessions.ts';
import type { Resolvers } from '../generated.ts';
import { byTime, page } from '../list.ts';
import { distance } from '../places/distance.ts';
import { placeMembers } from '../places/fields.ts';
import { needPlace } from '../places/visible.ts';
import { Refusal } from '../refusal.ts';
import { addVisit, NEAR_ENOUGH, visitsOf } from './data.ts';
import { countPlaces } from './map.ts';
import { seedVisits } from './samples.ts';

const resolvers: Resolvers = {
  Query: {
    getMyLocations(_, { filter }, context) {
      const { userId, targetType } = filter.where ?? {};
      const found = visitsOf(context, userId ?? signedIn(context).id)
        .filter(({ place }) => !targetType || place.kind === targetType)
        .map(({ visit }) => visit);
      return page(byTime(found, filter.order), { ...filter, limit: filter.limit ?? found.length });
    },
    getMyLocationCounterByUserId: (_, { userId }, context) =>
      countPlaces(visitsOf(context, userId ?? signedIn(context).id).map(({ place }) => place)),
  },
  Mutation: {
    createMyLocation(_, { input }, context) {
      const { id } = signedIn(context);
      const place = needPlace(context, input.targetType, input.targetPlaceId);
      if (distance(place.location, input.myCoordinates) > NEAR_ENOUGH)
        throw new Refusal('LIMIT_DISTANCE_SIZE');
      return addVisit(context.world, id, place, input.accessType ?? undefined);
    },
    deleteMyLocation(_, { id }, context) {
      const viewer = signedIn(context);
      const { visits: table } = context.world;
      if (table.need(id).userId !== viewer.id) throw new Refusal('PERMISSION_DENIED');
      return table.delete(id);
    },
  },
  MyLocation: placeMembers,
};

export const visits = { seed: seedVisits, resolvers: [resolvers] };
