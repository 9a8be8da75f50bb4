import { LOCATION_KEY } from '@/Config/places';

/** Spas have no place in plans. */
export const KINDS = [
  { key: LOCATION_KEY.WHERE, locationType: 'WHERE', title: 'common.site' },
  { key: LOCATION_KEY.STAY, locationType: 'STAY', title: 'common.hotel' },
  { key: LOCATION_KEY.FOOD, locationType: 'FOOD', title: 'common.restaurant' },
  { key: LOCATION_KEY.DRINK, locationType: 'DRINK', title: 'common.drink' },
] as const;
