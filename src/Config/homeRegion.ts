import type { ValueOf } from './valueOf';

/** Titles of the top lists, by kind of place. */
export const TITLE_TOP_LIST = {
  WHERE: 'home.list.top.where',
  DRINK: 'home.list.top.drink',
  FOOD: 'home.list.top.food',
  STAY: 'home.list.top.stay',
} as const;

export const TITLE_ANOTHER_LIST = {
  WHERE: 'home.another.where',
  DRINK: 'home.another.drink',
  FOOD: 'home.another.food',
  STAY: 'home.another.stay',
} as const;

/** A region's further lists. */
export enum LIST_MORE_HOME_REGION_TYPE {
  TRANSPORT,
  STORE,
  EVENT,
}

/** The field that holds the id of an item of each list. */
export const LIST_MORE_HOME_REGION_KEY_ID_JSON = {
  [LIST_MORE_HOME_REGION_TYPE.TRANSPORT]: 'transportId',
  [LIST_MORE_HOME_REGION_TYPE.STORE]: 'storeId',
  [LIST_MORE_HOME_REGION_TYPE.EVENT]: 'eventId',
} as const;

export const LIST_MORE_HOME_REGION_KEY_ID = ['transportId', 'storeId', 'eventId'] as const;

/** What the home map starts from. */
export const HOME_TYPE_SEARCH = {
  COUNTRY: 'COUNTRY',
  REGION: 'REGION',
  LOCATION: 'LOCATION',
} as const;
export type HOME_TYPE_SEARCH = ValueOf<typeof HOME_TYPE_SEARCH>;

/** The `tableName` of a search result that is a region; any other result is a place. */
export const TYPE_RESULT_SEARCH = {
  REGION: 'administrativedivisions',
} as const;
export type TYPE_RESULT_SEARCH = ValueOf<typeof TYPE_RESULT_SEARCH>;
