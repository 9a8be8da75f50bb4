import { byId } from './lookup';
import { TypeOfDrinkEnum, TypeOfFoodEnum, TypeOfStayEnum } from './placeTypes';

export const STAY_TYPE_DROPDOWN = [
  { id: TypeOfStayEnum.HOTEL, name: 'stay.type.hotel' },
  { id: TypeOfStayEnum.RESORT_HOTEL, name: 'stay.type.resort.hotel' },
  { id: TypeOfStayEnum.APARTHOTEL, name: 'stay.type.aparthotel' },
  { id: TypeOfStayEnum.CAPSULE_HOTEL, name: 'stay.type.capsule.hotel' },
  { id: TypeOfStayEnum.MOTEL_HOTEL, name: 'stay.type.motel' },
  { id: TypeOfStayEnum.GUEST_HOUSE, name: 'stay.type.guest.house' },
  { id: TypeOfStayEnum.INN, name: 'stay.type.inn' },
  { id: TypeOfStayEnum.JAPANESE_INN, name: 'stay.type.japanese.inn' },
  { id: TypeOfStayEnum.HOME_STAY, name: 'stay.type.home.stay' },
  { id: TypeOfStayEnum.FARM_STAY, name: 'stay.type.farm.stay' },
  { id: TypeOfStayEnum.CAMPING, name: 'stay.type.camping' },
  { id: TypeOfStayEnum.APARTMENT, name: 'stay.type.apartment' },
  { id: TypeOfStayEnum.BUNGALOW, name: 'stay.type.bungalow' },
  { id: TypeOfStayEnum.VILLA, name: 'stay.type.villa' },
  { id: TypeOfStayEnum.OTHER, name: 'stay.type.other' },
] as const;

export const STAY_TYPE_JSON = byId(STAY_TYPE_DROPDOWN);

export const FOOD_TYPE_DROPDOWN = [
  { id: TypeOfFoodEnum.RESTAURANT, name: 'food.type.restaurant' },
  { id: TypeOfFoodEnum.BUFFET, name: 'food.type.buffet' },
  { id: TypeOfFoodEnum.FAST_FOOD, name: 'food.type.fast.food' },
  { id: TypeOfFoodEnum.CAFETERIA, name: 'food.type.cafeteria' },
  { id: TypeOfFoodEnum.VENDING, name: 'food.type.vending' },
  { id: TypeOfFoodEnum.TAKE_AWAY, name: 'food.type.take.away' },
  { id: TypeOfFoodEnum.FOOD_COURT, name: 'food.type.food.court' },
  { id: TypeOfFoodEnum.FOOD_KIOSK, name: 'food.type.food.kiosk' },
  { id: TypeOfFoodEnum.HOME_DELIVERY, name: 'food.type.home.delivery' },
  { id: TypeOfFoodEnum.OTHER, name: 'food.type.other' },
] as const;

export const FOOD_TYPE_JSON = byId(FOOD_TYPE_DROPDOWN);

export const DRINK_TYPE_DROPDOWN = [
  { id: TypeOfDrinkEnum.COFFEE_SHOP, name: 'drink.type.coffee' },
  { id: TypeOfDrinkEnum.MILK_TEA_SHOP, name: 'drink.type.milk.tea' },
  { id: TypeOfDrinkEnum.BAR_PUB, name: 'drink.type.bar' },
  { id: TypeOfDrinkEnum.LIVE_MUSIC, name: 'drink.type.live.music' },
  { id: TypeOfDrinkEnum.VENDING, name: 'drink.type.vending' },
  { id: TypeOfDrinkEnum.TAKE_AWAY, name: 'drink.type.take.away' },
  { id: TypeOfDrinkEnum.DRINK_KIOSK, name: 'drink.type.drink.kiosk' },
  { id: TypeOfDrinkEnum.HOME_DELIVERY, name: 'drink.type.home.delivery' },
  { id: TypeOfDrinkEnum.OTHER, name: 'drink.type.other' },
] as const;

export const DRINK_TYPE_JSON = byId(DRINK_TYPE_DROPDOWN);
