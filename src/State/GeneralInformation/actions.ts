/*
 * Declares the actions of two separate loads: currencies, rates and measures together, and the
 * areas of one country. The success for areas repeats `countryId`, because the reducer files them
 * under it.
 */
import { createAction } from '@reduxjs/toolkit';

import type { Callback } from '../routine';
import type { Area, CurrencyOption, Measurement } from './formatters';

type General = {
  currency: CurrencyOption[];
  exchangeRate: Record<string, number>;
  measurement: Measurement[];
};
/**
 * The two fields are not interchangeable: the id selects the parent region and the code goes into
 * the filter beside it.
 */
type AreaRequest = { countryId: number | string; countryCode: string } & Callback;

const on = <Payload = void>(name: string) => createAction<Payload>(`GeneralInformation/${name}`);

export const GeneralInformationActions = {
  getGeneralInformationRequest: on('getGeneralInformationRequest'),
  getGeneralInformationSuccess: on<General>('getGeneralInformationSuccess'),
  getGeneralInformationFailure: on('getGeneralInformationFailure'),

  getAreaByCountryIdRequest: on<AreaRequest>('getAreaByCountryIdRequest'),
  getAreaByCountryIdSuccess: on<{ countryId: number | string; data: Area[] }>('getAreaByCountryIdSuccess'),
  getAreaByCountryIdFailure: on('getAreaByCountryIdFailure'),
};
