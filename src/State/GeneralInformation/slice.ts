/*
 * Stores the general data, the areas by country and a copy of the user's currency code. That copy
 * follows the actions of the settings slice, so the currency selectors can work from this state
 * alone. Loading flags are tied to the two request actions.
 */
import { createReducer } from '@reduxjs/toolkit';

import { CURRENCY_CODE } from '@/Config/account';

import { addLoadingFlags } from '../loadingFlags';
import { SettingActions } from '../Setting';
import { GeneralInformationActions as A } from './actions';
import type { Area, CurrencyOption, Measurement } from './formatters';

const initialState = {
  loading: false,
  currencyList: [] as CurrencyOption[],
  /** The currency in which the user wants to see prices. */
  currencyCodeSetting: CURRENCY_CODE.VND as string,
  measurementList: [] as Measurement[],
  exchangeRateJson: {} as Record<string, number>,
  currencyIdDefault: '',
  areaJson: {} as Record<string, Area[]>,
  getAreaLoading: false,
};
export type GeneralInformationState = typeof initialState;

export const GeneralInformationReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getGeneralInformationSuccess, (state, { payload }) => {
      state.currencyList = payload.currency;
      state.exchangeRateJson = payload.exchangeRate;
      state.measurementList = payload.measurement;
      // Holds the option's `value`, which is the id as a string: if VND has the id 1, this becomes
      // '1'. It is empty when VND is not among the currencies that came.
      state.currencyIdDefault = payload.currency.find(({ code }) => code === CURRENCY_CODE.VND)?.value ?? '';
    })
    .addCase(A.getAreaByCountryIdSuccess, (state, { payload }) => {
      // Replaces the entry of this country and keeps those loaded for others.
      state.areaJson[payload.countryId] = payload.data;
    })
    .addCase(SettingActions.getUserSettingSuccess, (state, { payload }) => {
      // Loaded settings without a currency empty the code, so the initial VND does not outlast
      // them.
      state.currencyCodeSetting = payload?.currencyCode ?? '';
    })
    .addCase(SettingActions.updateUserSettingSuccess, (state, { payload }) => {
      // An update may concern other settings; without a currency in it the present code stays.
      if (payload.currencyCode) state.currencyCodeSetting = payload.currencyCode;
    });
  addLoadingFlags(builder, {
    loading: A.getGeneralInformationRequest,
    getAreaLoading: A.getAreaByCountryIdRequest,
  });
});
