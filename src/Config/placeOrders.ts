import { SORT_TYPE } from './paging';
import type { ValueOf } from './valueOf';

/** The orders in which lists of places can be read. */
export const ORDER_BY = {
  DISTANCE_ASC: 'DISTANCE_ASC',
  DISTANCE_DESC: 'DISTANCE_DESC',
  PRICE_ASC: 'PRICE_ASC',
  PRICE_DESC: 'PRICE_DESC',
  RATE_ASC: 'RATE_ASC',
  RATE_DESC: 'RATE_DESC',
} as const;
export type ORDER_BY = ValueOf<typeof ORDER_BY>;

const { ASC, DESC } = SORT_TYPE;

/** All orders, as the user is offered them. `filterBy` is the server's sort field, `value` its direction. */
export const ORDER_BY_DATA = [
  { key: 'DISTANCE_ASC', label: 'common.order.distance.asc', filterBy: 'distanceSortType', value: ASC },
  { key: 'DISTANCE_DESC', label: 'common.order.distance.desc', filterBy: 'distanceSortType', value: DESC },
  { key: 'PRICE_ASC', label: 'common.order.price.asc', filterBy: 'minPriceUSD', value: ASC },
  { key: 'PRICE_DESC', label: 'common.order.price.desc', filterBy: 'maxPriceUSD', value: DESC },
  { key: 'RATE_ASC', label: 'common.order.rate.asc', filterBy: 'averagePoint', value: ASC },
  { key: 'RATE_DESC', label: 'common.order.rate.desc', filterBy: 'averagePoint', value: DESC },
] as const;
export type OrderOption = (typeof ORDER_BY_DATA)[number];

/** The short form of each order, for the button that opens the choice. */
export const ORDER_JSON = {
  DISTANCE_ASC: { icon: 'arrow-up', label: 'common.distance' },
  DISTANCE_DESC: { icon: 'arrow-down', label: 'common.distance' },
  PRICE_ASC: { icon: 'arrow-up', label: 'common.price' },
  PRICE_DESC: { icon: 'arrow-down', label: 'common.price' },
  RATE_ASC: { icon: 'arrow-up', label: 'common.rated.point' },
  RATE_DESC: { icon: 'arrow-down', label: 'common.rated.point' },
} as const satisfies Record<ORDER_BY, object>;
