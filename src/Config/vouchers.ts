import type { ValueOf } from './valueOf';
import { TypeOfVoucherEnum } from './placeTypes';

/** Where a voucher is used: a place of the app, or one typed by its creator. */
export const VOUCHER_LOCATION_TYPE = {
  SYSTEM: 'SYSTEM',
  OTHER: 'OTHER',
} as const;
export type VOUCHER_LOCATION_TYPE = ValueOf<typeof VOUCHER_LOCATION_TYPE>;

export const VOUCHER_TYPE_DROPDOWN = [
  { id: TypeOfVoucherEnum.WHERE, name: 'location.type.tourist.destination' },
  { id: TypeOfVoucherEnum.FOOD, name: 'location.type.food' },
  { id: TypeOfVoucherEnum.DRINK, name: 'location.type.drink' },
  { id: TypeOfVoucherEnum.STAY, name: 'location.type.stay' },
  { id: TypeOfVoucherEnum.SPA, name: 'common.spa.massage' },
  { id: TypeOfVoucherEnum.OTHER, name: 'common.other' },
] as const;

export const MAX_VOUCHER_IMAGE = 7;
