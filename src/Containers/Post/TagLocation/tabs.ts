import { TABLE_NAME } from '@/Config/places';

/** The kinds of places to choose from, and all of them together. */
export const LOCATION_TYPE = {
  ALL: 'ALL',
  WHERE: 'WHERE',
  STAY: 'STAY',
  FOOD: 'FOOD',
  DRINK: 'DRINK',
  SPA: 'SPA',
} as const;
export type LOCATION_TYPE = keyof typeof LOCATION_TYPE;

export const TAB_LOCATION = [
  { id: LOCATION_TYPE.ALL, title: 'common.all' },
  { id: LOCATION_TYPE.WHERE, title: 'common.site' },
  { id: LOCATION_TYPE.STAY, title: 'common.hotel' },
  { id: LOCATION_TYPE.FOOD, title: 'common.restaurant' },
  { id: LOCATION_TYPE.DRINK, title: 'common.drink' },
  { id: LOCATION_TYPE.SPA, title: 'common.spa.massage' },
] as const;

/** Nothing where all kinds are searched. */
export const getWhere = (id: LOCATION_TYPE) =>
  id === LOCATION_TYPE.ALL ? undefined : { tableName: TABLE_NAME[id] };
