import type { PlaceSearch, PlaceSearchFilter, PlaceSort } from '../generated.ts';
import { inDollars } from '../general/money.ts';
import { matches, plain } from '../list.ts';
import type { World } from '../world.ts';
import type { LocationRow } from './data.ts';
import { distance } from './distance.ts';
import { addressOf } from './fields.ts';

/** What a search can go through: a place of any kind, a store or a transport. */
export type Findable = {
  name: string;
  createdAt: string;
  location: LocationRow;
  minPrice?: number;
  maxPrice?: number;
  currencyId?: number;
  isFree?: boolean;
};

const METRES = { m: 1, km: 1000 };

/** The lowest and highest price in dollars; nothing when no price is known. */
function pricesOf({ minPrice, maxPrice, currencyId, isFree }: Findable) {
  if (isFree) return { lowest: 0, highest: 0 };
  const [lowest, highest] = [minPrice ?? maxPrice, maxPrice ?? minPrice];
  return lowest == null || highest == null
    ? undefined
    : { lowest: inDollars(lowest, currencyId), highest: inDollars(highest, currencyId) };
}

/** Whether something lies in a region: a province, or any province of a country. */
export const isIn = (world: World, { regionId }: { regionId?: number }, adId: number) =>
  regionId === adId || world.regions.get(regionId)?.parentId === adId;

function isNear(location: LocationRow, search: PlaceSearch) {
  const unit = search.distanceType === 'km' ? METRES.km : METRES.m;
  const limit = Number(search.distance) * unit;
  if (!search.coordinates || search.distanceUnlimited || !limit) return true;
  return distance(location, search.coordinates) <= limit;
}

function isInPriceRange(thing: Findable, { minPrice, maxPrice }: PlaceSearch) {
  if (minPrice == null && maxPrice == null) return true;
  const prices = pricesOf(thing);
  return !!prices && prices.highest >= (minPrice ?? 0) && prices.lowest <= (maxPrice ?? Infinity);
}

function isInPointRange(point: () => number | null, { minAveragePoint, maxAveragePoint }: PlaceSearch) {
  if (!minAveragePoint && (maxAveragePoint ?? 100) >= 100) return true;
  const value = point() ?? 0;
  return value >= (minAveragePoint ?? 0) && value <= (maxAveragePoint ?? 100);
}

const letters = (text: string) => text.normalize('NFC').toLowerCase().trim();

/**
 * A name that begins with the text comes first, then one that holds it, then an address. Who types marks means
 * them: "phở" is not "phố".
 */
function closeness({ name }: Findable, q: string) {
  const isAsTyped = letters(q) === plain(q) || letters(name).includes(letters(q));
  const rank = plain(name).startsWith(plain(q)) ? 0 : 1;
  return (isAsTyped ? 0 : 3) + (matches(name, q) ? rank : 2);
}

type Value = number | string | null | undefined;
type Rank<Thing> = { valueOf: (thing: Thing) => Value; descending?: boolean };

/** What to sort by: what was asked for, else how well the text fits, else how near it is. */
function ranksOf<Thing extends Findable>(
  filter: PlaceSearchFilter,
  pointOf: (thing: Thing) => number | null,
): Rank<Thing>[] {
  const { placeSort, placeSearch, order } = filter;
  const { q, coordinates } = placeSearch ?? {};
  const sorts: Record<keyof PlaceSort, (thing: Thing) => Value> = {
    distanceSortType: ({ location }) => coordinates && distance(location, coordinates),
    minPriceUSD: (thing) => pricesOf(thing)?.lowest,
    maxPriceUSD: (thing) => pricesOf(thing)?.highest,
    averagePoint: (thing) => pointOf(thing) ?? undefined,
  };
  const asked = Object.entries(placeSort ?? {}).find(([, direction]) => direction);
  if (asked) return [{ valueOf: sorts[asked[0] as keyof PlaceSort], descending: asked[1] === 'DESC' }];

  const [field, direction] = order?.[0]?.split(' ') ?? [];
  const descending = direction === 'DESC';
  if (field === 'createdAt') return [{ valueOf: ({ createdAt }) => Date.parse(createdAt), descending }];
  if (field?.startsWith('adName')) return [{ valueOf: ({ name }) => name, descending }];
  return [{ valueOf: (thing) => q && closeness(thing, q) }, { valueOf: sorts.distanceSortType }];
}

/** What has no value comes last, whatever the direction. */
function compare(one: Value, other: Value, descending = false) {
  if (one === other) return 0;
  if (one == null || other == null) return one == null ? 1 : -1;
  const order = typeof one === 'string' ? one.localeCompare(String(other), 'vi') : one - Number(other);
  return descending ? -order : order;
}

/**
 * Those that match every part of a search, in the order that it asks for. Equals keep theirs, so that
 * pages never overlap.
 */
export function findAmong<Thing extends Findable>(
  world: World,
  things: Thing[],
  filter: PlaceSearchFilter,
  pointOf: (thing: Thing) => number | null,
): Thing[] {
  const search = filter.placeSearch ?? {};
  const { q, adId } = search;
  const found = things.filter(
    (thing) =>
      (adId == null || isIn(world, thing.location, adId)) &&
      (!q || matches(thing.name, q) || matches(addressOf(thing.location), q)) &&
      isNear(thing.location, search) &&
      isInPriceRange(thing, search) &&
      isInPointRange(() => pointOf(thing), search),
  );
  const ranks = ranksOf(filter, pointOf);
  return found
    .map((thing) => ({ thing, values: ranks.map(({ valueOf }) => valueOf(thing)) }))
    .toSorted((a, b) => {
      const orders = ranks.map((rank, index) => compare(a.values[index], b.values[index], rank.descending));
      return orders.find((order) => order) ?? 0;
    })
    .map(({ thing }) => thing);
}
