import type { ValueOf } from './valueOf';

/** The type of a place to stay. */
export const TypeOfStayEnum = {
  HOTEL: 'HOTEL',
  RESORT_HOTEL: 'RESORT_HOTEL',
  APARTHOTEL: 'APARTHOTEL',
  CAPSULE_HOTEL: 'CAPSULE_HOTEL',
  MOTEL_HOTEL: 'MOTEL_HOTEL',
  GUEST_HOUSE: 'GUEST_HOUSE',
  INN: 'INN',
  JAPANESE_INN: 'JAPANESE_INN',
  HOME_STAY: 'HOME_STAY',
  FARM_STAY: 'FARM_STAY',
  CAMPING: 'CAMPING',
  APARTMENT: 'APARTMENT',
  BUNGALOW: 'BUNGALOW',
  VILLA: 'VILLA',
  OTHER: 'OTHER',
} as const;
export type TypeOfStayEnum = ValueOf<typeof TypeOfStayEnum>;

/** The type of a food place. */
export const TypeOfFoodEnum = {
  RESTAURANT: 'RESTAURANT',
  BUFFET: 'BUFFET',
  FAST_FOOD: 'FAST_FOOD',
  CAFETERIA: 'CAFETERIA',
  VENDING: 'VENDING',
  TAKE_AWAY: 'TAKE_AWAY',
  FOOD_COURT: 'FOOD_COURT',
  FOOD_KIOSK: 'FOOD_KIOSK',
  HOME_DELIVERY: 'HOME_DELIVERY',
  OTHER: 'OTHER',
} as const;
export type TypeOfFoodEnum = ValueOf<typeof TypeOfFoodEnum>;

/** The type of a drink place. */
export const TypeOfDrinkEnum = {
  COFFEE_SHOP: 'COFFEE_SHOP',
  MILK_TEA_SHOP: 'MILK_TEA_SHOP',
  BAR_PUB: 'BAR_PUB',
  LIVE_MUSIC: 'LIVE_MUSIC',
  VENDING: 'VENDING',
  TAKE_AWAY: 'TAKE_AWAY',
  DRINK_KIOSK: 'DRINK_KIOSK',
  HOME_DELIVERY: 'HOME_DELIVERY',
  OTHER: 'OTHER',
} as const;
export type TypeOfDrinkEnum = ValueOf<typeof TypeOfDrinkEnum>;

/** The kind of place a voucher is for. */
export const TypeOfVoucherEnum = {
  WHERE: 'WHERE',
  FOOD: 'FOOD',
  DRINK: 'DRINK',
  STAY: 'STAY',
  SPA: 'SPA',
  OTHER: 'OTHER',
} as const;
export type TypeOfVoucherEnum = ValueOf<typeof TypeOfVoucherEnum>;
