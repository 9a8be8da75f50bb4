/*
 * Turns what a contributor sends into partial rows that the mutations spread over a place and its
 * location. Each reader returns the members that the input settles, so the spread leaves the
 * others alone. Input that breaks a rule ends in a Refusal, before any reader has returned.
 */
import type { UpdateLocationRequest } from '../generated.ts';
import { plain } from '../list.ts';
import { needOwnMedia } from '../media/data.ts';
import type { LocationRow, PlaceRow } from '../places/data.ts';
import { Refusal } from '../refusal.ts';
import { provinceAt } from '../regions/nearest.ts';
import type { World } from '../world.ts';

/** What creating and changing a place have in common. */
export type PlaceInput = Omit<UpdateLocationRequest, 'locationId' | 'checkInLocationType'>;

/** The named members that were sent; null takes a value away. */
export function pickGiven<Input extends object, Name extends keyof Input>(
  input: Input,
  names: readonly Name[],
) {
  // Undefined means not sent and drops out. Null stays and becomes undefined below, so { phone:
  // null } yields a phone key that empties the stored one when spread.
  const given = names.filter((name) => input[name] !== undefined);
  return Object.fromEntries(given.map((name) => [name, input[name] ?? undefined])) as {
    [Member in Name]?: NonNullable<Input[Member]>;
  };
}

const PLACE_FIELDS = [
  'description',
  'minPrice',
  'maxPrice',
  'currencyId',
  'isFree',
  'open247',
  'openAt',
  'closeAt',
  'phone',
  'website',
] as const;
const ADDRESS_FIELDS = [
  'country',
  'countryCode',
  'areaLevel1',
  'areaLevel2',
  'areaLevel3',
  'areaLevel4',
  'areaLevel5',
  'userAddress',
] as const;

export function readName({ name }: Pick<PlaceInput, 'name'>) {
  const trimmed = name?.trim();
  // " Bà Lan " becomes "Bà Lan" and blanks alone are refused, while a null or missing name changes
  // nothing.
  if (name != null && !trimmed) throw new Refusal('BAD_REQUEST');
  return trimmed ? { name: trimmed } : {};
}

/** Refuses pictures that somebody else uploaded; those that the record has already may stay. */
export function readMedia(
  world: World,
  { mediaContentIds }: Pick<PlaceInput, 'mediaContentIds'>,
  userId: number,
  known: number[] = [],
) {
  for (const id of mediaContentIds ?? []) if (!known.includes(id)) needOwnMedia(world, id, userId);
  // An empty list is truthy and takes the pictures away; null keeps them.
  return mediaContentIds ? { mediaIds: mediaContentIds } : {};
}

export function readPlace(input: PlaceInput): Partial<PlaceRow> {
  const types = input.typeOfFood ?? input.typeOfDrink ?? input.typeOfStay;
  const list = input.menuURL ?? input.priceListURL;
  // open247 is spread last, so it clears opening hours sent along with it.
  return {
    ...pickGiven(input, PLACE_FIELDS),
    ...(types && { types: types.join(',') }),
    ...(list != null && { listURL: list }),
    ...(input.open247 && { openAt: undefined, closeAt: undefined }),
  };
}

/** The address, with the province that the point lies in. */
export function readLocation(world: World, input: PlaceInput, known?: LocationRow): Partial<LocationRow> {
  // A change may send one coordinate and keep the other; a new place needs both.
  const latitude = input.latitude ?? known?.latitude;
  const longitude = input.longitude ?? known?.longitude;
  if (latitude == null || longitude == null || Math.abs(latitude) > 90 || Math.abs(longitude) > 180)
    throw new Refusal('BAD_REQUEST');
  const address = pickGiven(input, ADDRESS_FIELDS);
  const province = address.areaLevel1 ?? known?.areaLevel1 ?? '';
  // A level 2 region of the same name wins; the point decides only when no name fits.
  const named = world.regions.find(({ level, name }) => level === 2 && plain(name) === plain(province));
  const regionId = (named ?? provinceAt(world, { latitude, longitude }))?.id;
  return { ...address, latitude, longitude, regionId };
}
