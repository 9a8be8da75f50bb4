/*
 * Sorts the places of a shared map by kind and returns them in two shapes: bare ids for a request,
 * and whole visits with counts for drawing. Both shapes filter the same list, so they keep its
 * order. The counts are read from the post's own counter, not from the lengths of the lists.
 */
import { LOCATION_KEY, LOCATION_KEY_ID, LOCATION_TYPE, MAIN_LOCATION_TYPE } from '@/Config/places';
import { lookup } from '@/Config/lookup';
import type { PlaceIds } from '@/State/Location';

/** A place on a shared map, as its post carries it. */
type VisitedPlace = PlaceIds & { locationType?: string };

type Counter = Partial<Record<'all' | 'countCountry' | LOCATION_KEY, number>>;
export type MyMapMetadata = { hadCameLocations?: VisitedPlace[]; myLocationCounter?: Counter };

const KINDS = lookup(MAIN_LOCATION_TYPE);

/** The places of a shared map, by kind: `dataApi` asks the server for them, `dataMap` is drawn meanwhile. */
export const formatDataMyMap = ({ hadCameLocations, myLocationCounter = {} }: MyMapMetadata = {}) => {
  // A value that is no array, null included, stands for no visits.
  const visits = Array.isArray(hadCameLocations) ? hadCameLocations : [];
  // A visit without a type, or with an unknown one, is taken for a stay.
  const kindOf = ({ locationType }: VisitedPlace) => KINDS[locationType ?? ''] ?? LOCATION_TYPE.STAY;
  const ofKind = (kind: MAIN_LOCATION_TYPE) => visits.filter((visit) => kindOf(visit) === kind);
  // A visit that lacks the id its kind calls for adds nothing: of three food visits with one id
  // missing, two ids remain.
  const idsOfKind = (kind: MAIN_LOCATION_TYPE) =>
    ofKind(kind).flatMap((visit) => visit[LOCATION_KEY_ID[kind]] ?? []);
  const count = (key: keyof Counter) => myLocationCounter[key] ?? 0;
  const { WHERE, FOOD, DRINK, STAY, SPA } = MAIN_LOCATION_TYPE;

  return {
    dataApi: {
      stay: idsOfKind(STAY),
      drink: idsOfKind(DRINK),
      where: idsOfKind(WHERE),
      food: idsOfKind(FOOD),
      spa: idsOfKind(SPA),
    },
    dataMap: {
      all: visits,
      drink: ofKind(DRINK),
      food: ofKind(FOOD),
      where: ofKind(WHERE),
      stay: ofKind(STAY),
      spa: ofKind(SPA),
      countAll: count('all'),
      countCountry: count('countCountry'),
      countDrink: count(LOCATION_KEY.DRINK),
      countFood: count(LOCATION_KEY.FOOD),
      countStay: count(LOCATION_KEY.STAY),
      countWhere: count(LOCATION_KEY.WHERE),
      countSpa: count(LOCATION_KEY.SPA),
    },
  };
};
