import type { Resolvers } from '../generated.ts';
import { showMediaList } from '../media/data.ts';
import { reviewsOf } from '../posts/visible.ts';
import type { Context, World } from '../world.ts';
import { isAbout, type LocationRow, type PlaceIds, type PlaceRow } from './data.ts';

const openAddress = (world: World, address: string | undefined) =>
  address ? new URL(address, world.address).href : null;

/** What the reviews give a place, 0 to 100. */
export function averagePoint(world: World, place: PlaceRow | undefined) {
  const points = place ? reviewsOf(world, place).flatMap(({ point }) => point ?? []) : [];
  return points.length ? points.reduce((sum, point) => sum + point, 0) / points.length : null;
}

/** What the five kinds of places share. */
const shared = {
  mediaContents: ({ mediaIds }: PlaceRow, _args: object, { world }: Context) =>
    showMediaList(world, mediaIds),
  totalReview: (place: PlaceRow, _args: object, { world }: Context) => reviewsOf(world, place).length,
  averagePoint: (place: PlaceRow, _args: object, { world }: Context) => averagePoint(world, place),
  open247: ({ openAt, closeAt }: PlaceRow) => !openAt && !closeAt,
  website: ({ website }: PlaceRow, _args: object, { world }: Context) => openAddress(world, website),
  bookmarks: (place: PlaceRow, _args: object, { world, viewer }: Context) =>
    world.bookmarks.where((row) => row.userId === viewer?.id && isAbout(row, place)),
  myLocations: (place: PlaceRow, _args: object, { world, viewer }: Context) =>
    world.visits.where((row) => row.userId === viewer?.id && isAbout(row, place)),
  rankings: (place: PlaceRow, _args: object, { world, viewer }: Context) =>
    reviewsOf(world, place)
      .filter(({ creatorId }) => creatorId === viewer?.id)
      .slice(-1)
      .map(({ id, point }) => ({ id, point })),
  isLocationRequest: () => false,
};

const types = ({ types: codes }: PlaceRow) => codes ?? null;
const list = ({ listURL }: PlaceRow, _args: object, { world }: Context) => openAddress(world, listURL);

/** "12 Bạch Đằng, Hải Châu 1, Hải Châu, Đà Nẵng, Việt Nam" */
export function addressOf({ areaLevel5, areaLevel4, ...rest }: LocationRow) {
  const street = [areaLevel5, areaLevel4].filter(Boolean).join(' ');
  const { areaLevel3, areaLevel2, areaLevel1, country } = rest;
  return [street, areaLevel3, areaLevel2, areaLevel1, country].filter(Boolean).join(', ');
}

export const placeResolvers: Resolvers = {
  WhereWithRelationsGraphql: shared,
  FoodWithRelationsGraphql: { ...shared, typeOfFood: types, menuURL: list },
  DrinkWithRelationsGraphql: { ...shared, typeOfDrink: types, menuURL: list },
  StayWithRelationsGraphql: { ...shared, typeOfStay: types, priceListURL: list },
  SpaWithRelationsGraphql: { ...shared, priceListURL: list },
  LocationWithRelationsGraphql: {
    adId: ({ regionId }) => regionId ?? null,
    address: addressOf,
    user: ({ userId }, _, { world }) => world.accounts.get(userId) ?? null,
  },
};

/** The place behind a record's id, under the member of its kind. */
export const placeMembers = {
  where: ({ whereId }: PlaceIds, _args: object, { world }: Context) =>
    world.places.WHERE.get(whereId) ?? null,
  food: ({ foodId }: PlaceIds, _args: object, { world }: Context) => world.places.FOOD.get(foodId) ?? null,
  drink: ({ drinkId }: PlaceIds, _args: object, { world }: Context) =>
    world.places.DRINK.get(drinkId) ?? null,
  stay: ({ stayId }: PlaceIds, _args: object, { world }: Context) => world.places.STAY.get(stayId) ?? null,
  spa: ({ spaId }: PlaceIds, _args: object, { world }: Context) => world.places.SPA.get(spaId) ?? null,
};
