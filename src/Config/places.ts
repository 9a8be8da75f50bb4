import type { ValueOf } from './valueOf';

/** All kinds of place. */
export const LOCATION_TYPE = {
  STAY: 'STAY',
  FOOD: 'FOOD',
  DRINK: 'DRINK',
  WHERE: 'WHERE',
  SPA: 'SPA',
  TOUR: 'TOUR',
  OTHER: 'OTHER',
  ACTIVITY: 'ACTIVITY',
  GOOGLE: 'GOOGLE',
  PERSONAL_LOCATION: 'PERSONAL_LOCATION',
  TRANSPORT: 'TRANSPORT',
  STORE: 'STORE',
} as const;
export type LOCATION_TYPE = ValueOf<typeof LOCATION_TYPE>;

export const MAIN_LOCATION_TYPE = {
  STAY: LOCATION_TYPE.STAY,
  FOOD: LOCATION_TYPE.FOOD,
  DRINK: LOCATION_TYPE.DRINK,
  WHERE: LOCATION_TYPE.WHERE,
  SPA: LOCATION_TYPE.SPA,
} as const;
export type MAIN_LOCATION_TYPE = ValueOf<typeof MAIN_LOCATION_TYPE>;

/** Names of the server's tables, as search results carry them. */
export const TABLE_NAME = {
  WHERE: 'where',
  FOOD: 'food',
  DRINK: 'drink',
  STAY: 'stay',
  SPA: 'spa',
  STORE: 'store',
  TRANSPORT: 'transport',
  ADMINISTRATIVE_DIVISIONS: 'administrativedivisions',
} as const;
export type TABLE_NAME = ValueOf<typeof TABLE_NAME>;

/** Glyph of the icon font for each table name. */
export const TABLE_NAME_ICON = {
  [TABLE_NAME.WHERE]: 'map-point-wave',
  [TABLE_NAME.FOOD]: 'chef-hat-outline',
  [TABLE_NAME.DRINK]: 'tea-cup',
  [TABLE_NAME.STAY]: 'buildings',
  [TABLE_NAME.SPA]: 'leaf',
  [TABLE_NAME.STORE]: 'shop-2',
  [TABLE_NAME.TRANSPORT]: 'bus',
  [TABLE_NAME.ADMINISTRATIVE_DIVISIONS]: 'location',
} as const;

export const MAIN_TABLE_NAME_LIST = [
  TABLE_NAME.WHERE,
  TABLE_NAME.FOOD,
  TABLE_NAME.DRINK,
  TABLE_NAME.STAY,
  TABLE_NAME.SPA,
];

export const LOCATION_KEY = {
  WHERE: 'where',
  FOOD: 'food',
  DRINK: 'drink',
  STAY: 'stay',
  SPA: 'spa',
} as const;
export type LOCATION_KEY = ValueOf<typeof LOCATION_KEY>;

/** The field that holds the id of a place of each kind. */
export const LOCATION_KEY_ID = {
  WHERE: 'whereId',
  FOOD: 'foodId',
  DRINK: 'drinkId',
  STAY: 'stayId',
  SPA: 'spaId',
} as const;
export type LOCATION_KEY_ID = ValueOf<typeof LOCATION_KEY_ID>;

export const LOCATION_ID_KEY_LIST = [
  LOCATION_KEY_ID.WHERE,
  LOCATION_KEY_ID.DRINK,
  LOCATION_KEY_ID.FOOD,
  LOCATION_KEY_ID.STAY,
  LOCATION_KEY_ID.SPA,
];
