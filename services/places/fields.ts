import { changeOf } from '../contributions/data.ts';
import { showChange } from '../contributions/show.ts';
import type { Resolvers } from '../generated.ts';
import { showMediaList } from '../media/data.ts';
import { averageOf, reviewsOf } from '../posts/visible.ts';
import type { Context, World } from '../world.ts';
import { isAbout, type LocationRow, type PlaceLink, type PlaceRow } from './data.ts';
import { isOwnPlace, visiblePlace } from './visible.ts';

/** An address of the services' own begins with "/". */
export const openAddress = (world: World, address: string | undefined) =>
  address?.startsWith('/') ? world.address + address : (address ?? null);

/** Whether a change of the place was asked for or refused: only its contributor hears of that. */
const isHidden = (context: Context, place: PlaceRow) =>
  place.verifyStatus.startsWith('EDIT_') && !isOwnPlace(context, place);

const ownChange = (context: Context, place: PlaceRow) =>
  isOwnPlace(context, place) ? changeOf(context.world, place) : undefined;

/** What the reviews give a place, 0 to 100. */
export const averagePoint = (world: World, place: PlaceRow | undefined) =>
  place ? averageOf(reviewsOf(world, place)) : null;

/** What the five kinds of places share. */
const shared = {
  mediaContents: ({ mediaIds }: PlaceRow, _args: object, { world }: Context) =>
    showMediaList(world, mediaIds),
  totalReview: (place: PlaceRow, _args: object, { world }: Context) => reviewsOf(world, place).length,
  averagePoint: (place: PlaceRow, _args: object, { world }: Context) => averagePoint(world, place),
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
  verifyStatus: (place: PlaceRow, _args: object, context: Context) =>
    isHidden(context, place) ? 'ACCEPTED' : place.verifyStatus,
  reason: (place: PlaceRow, _args: object, context: Context) =>
    isHidden(context, place) ? null : (place.reason ?? null),
  isLocationRequest: (place: PlaceRow, _args: object, context: Context) => !!ownChange(context, place),
  locationRequest(place: PlaceRow, _args: object, context: Context) {
    const change = ownChange(context, place);
    return change ? showChange(context.world, change) : null;
  },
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

type PlaceMember = (record: PlaceLink, args: object, context: Context) => PlaceRow | null;
const show = (context: Context, record: PlaceLink) => visiblePlace(context, record) ?? null;

/** The place behind a record's id, under the member of its kind. */
export const placeMembers = {
  where: ({ whereId }, _args, context) => show(context, { whereId }),
  food: ({ foodId }, _args, context) => show(context, { foodId }),
  drink: ({ drinkId }, _args, context) => show(context, { drinkId }),
  stay: ({ stayId }, _args, context) => show(context, { stayId }),
  spa: ({ spaId }, _args, context) => show(context, { spaId }),
} satisfies Record<string, PlaceMember>;
