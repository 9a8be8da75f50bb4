import type { ValueOf } from './valueOf';

/** The `limit` of every paged request. */
export const PAGE_LIMIT = {
  MIN: 5,
  SINGLE: 10,
  NORMAL: 15,
  MULTIPLE: 20,
  MAX: 30,
  COMMUNITY: 18,
  MESSAGE: 30,
  CONVERSATION: 50,
  RELATED_USER: 20,
  MESSAGE_MEDIA_STORE: 42,
  MESSAGE_EMOTION: 10,
  MESSAGE_READER: 20,
  REQUEST: 3,
} as const;

/** How many posts of each feed are stored: the next launch opens with them. */
export const STORED_FEED_POSTS = 10;

/** Sort orders of the server, sent in the `order` list of a filter. */
export const FILTER_ORDER = {
  NEWEST: 'createdAt DESC',
  OLDEST: 'createdAt ASC',
  UPDATE_LATEST: 'updatedAt DESC',
  RANKING: 'averagePoint DESC',
  SCORE: 'score DESC',
  LOCATION_NAME: 'adName.keyword ASC',
  PRIORITY_TOP: 'priorityTop ASC',
  IS_PRIORITY: 'isPriority DESC',
  ORDER_NUMBER: 'orderNumber ASC',
} as const;
export type FILTER_ORDER = ValueOf<typeof FILTER_ORDER>;

/** Direction of the distance sort of place searches. */
export const SORT_TYPE = {
  ASC: 'ASC',
  DESC: 'DESC',
} as const;
export type SORT_TYPE = ValueOf<typeof SORT_TYPE>;

/** How a user's posts are asked for: grouped by month, or those of one range of days. */
export const TIME_TYPE = {
  MONTH: 'MONTH',
  DAY: 'DAY',
} as const;
export type TIME_TYPE = ValueOf<typeof TIME_TYPE>;
