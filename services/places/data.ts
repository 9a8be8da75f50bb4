import type { PlaceKind, VerifyStatus } from '../generated.ts';
import { Table } from '../table.ts';
import type { World } from '../world.ts';

/** Where a place is. The levels are province, district, ward, street and house number. */
export type LocationRow = {
  id: number;
  /** The province that it lies in. */
  regionId?: number;
  /** The contributor. */
  userId?: number;
  latitude?: number;
  longitude?: number;
  country?: string;
  countryCode?: string;
  areaLevel1?: string;
  areaLevel2?: string;
  areaLevel3?: string;
  areaLevel4?: string;
  areaLevel5?: string;
  /** As its contributor typed it. */
  userAddress?: string;
};

/** One of the five kinds of places. Its id is unique only within its kind. */
export type PlaceRow = {
  id: number;
  kind: PlaceKind;
  name: string;
  description: string;
  createdAt: string;
  mediaIds: number[];
  location: LocationRow;
  minPrice?: number;
  maxPrice?: number;
  currencyId?: number;
  isFree?: boolean;
  open247?: boolean;
  /** "HH:mm" */
  openAt?: string;
  closeAt?: string;
  phone?: string;
  /** An address that begins with "/" is one of the services' own pages; likewise the list. */
  website?: string;
  /** The price list or the menu. */
  listURL?: string;
  /** Codes joined by commas, such as RESTAURANT,BUFFET. */
  types?: string;
  verifyStatus: VerifyStatus;
  reason?: string;
  reasonKey?: string;
  blockedAt?: string;
  blockMessage?: string;
  reasonBlockKey?: string;
};

export const placeTables = () => ({
  /** The addresses of all places, personal ones too. */
  locations: new Table<LocationRow>(),
  places: {
    WHERE: new Table<PlaceRow>(),
    FOOD: new Table<PlaceRow>(),
    DRINK: new Table<PlaceRow>(),
    STAY: new Table<PlaceRow>(),
    SPA: new Table<PlaceRow>(),
  },
});

/** How other records point to a place: by the one id of its kind. */
export type PlaceLink = {
  whereId?: number | null;
  foodId?: number | null;
  drinkId?: number | null;
  stayId?: number | null;
  spaId?: number | null;
};

const ID_FIELDS = {
  WHERE: 'whereId',
  FOOD: 'foodId',
  DRINK: 'drinkId',
  STAY: 'stayId',
  SPA: 'spaId',
} as const satisfies Record<PlaceKind, keyof PlaceLink>;

export const PLACE_KINDS = Object.keys(ID_FIELDS) as PlaceKind[];

export const placeIds = ({ kind, id }: PlaceRow): PlaceLink => ({ [ID_FIELDS[kind]]: id });

/** The kind and id that a record points to. */
export function targetOf(record: PlaceLink) {
  const kind = PLACE_KINDS.find((each) => record[ID_FIELDS[each]] != null);
  return kind && { kind, id: record[ID_FIELDS[kind]]! };
}

export function findPlace(world: World, record: PlaceLink): PlaceRow | undefined {
  const target = targetOf(record);
  return target && world.places[target.kind].get(target.id);
}

/** Whether a record points to the place. */
export const isAbout = (record: PlaceLink, { kind, id }: PlaceRow) => record[ID_FIELDS[kind]] === id;

export const allPlaces = (world: World) => PLACE_KINDS.flatMap((kind) => world.places[kind].all());

export function placeByName(world: World, name: string) {
  const place = allPlaces(world).find((each) => each.name === name);
  if (!place) throw new Error(`There is no place "${name}".`);
  return place;
}
