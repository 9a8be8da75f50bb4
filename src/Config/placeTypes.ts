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

/** The type of a tour. */
export const TypeOfTourEnum = {
  SIGHTSEEING_TOUR: 'SIGHTSEEING_TOUR',
  SHORE_EXCURSION_TOUR: 'SHORE_EXCURSION_TOUR',
  ADVENTURE_OR_SPORTING_TOUR: 'ADVENTURE_OR_SPORTING_TOUR',
  HUNTING_TOUR: 'HUNTING_TOUR',
  SAFARI_TOUR: 'SAFARI_TOUR',
  ECO_TOUR: 'ECO_TOUR',
  ARCHITECTURAL_AND_FINE_ARTS_TOUR: 'ARCHITECTURAL_AND_FINE_ARTS_TOUR',
  EVEN_PHOTOGRAPHIC_TOUR: 'EVEN_PHOTOGRAPHIC_TOUR',
  COMBINING_TOUR: 'COMBINING_TOUR',
  OTHERS: 'OTHERS',
} as const;
export type TypeOfTourEnum = ValueOf<typeof TypeOfTourEnum>;

export const TYPE_RESTAURANT_CODE = {
  COFFEE_DESSERT: 'COFFEE_DESSERT',
  RESTAURANT: 'RESTAURANT',
  SET_MENU_SERVICE: 'SET_MENU_SERVICE',
  A_LACARTE: 'A_LACARTE',
  BUFFET: 'BUFFET',
  BANQUET_HALL: 'BANQUET_HALL',
  WEDDING_RESTAURANT: 'WEDDING_RESTAURANT',
  FAST_FOOD: 'FAST_FOOD',
  SNACKS: 'SNACKS',
  TAKE_AWAY: 'TAKE_AWAY',
  BAR_BEER_CLUB: 'BAR_BEER_CLUB',
  OTHER: 'OTHER',
} as const;
export type TYPE_RESTAURANT_CODE = ValueOf<typeof TYPE_RESTAURANT_CODE>;
