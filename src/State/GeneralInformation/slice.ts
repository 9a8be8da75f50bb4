import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { CURRENCY_CODE } from '@/Config/account';

import type { Callback } from '../routine';
import { SettingActions } from '../Setting';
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

type General = {
  currency: CurrencyOption[];
  exchangeRate: Record<string, number>;
  measurement: Measurement[];
};
type AreaRequest = { countryId: number | string; countryCode: string } & Callback;

const slice = createSlice({
  name: 'GeneralInformation',
  initialState,
  reducers: {
    getGeneralInformationRequest(state) {
      state.loading = true;
    },
    getGeneralInformationSuccess(state, { payload }: PayloadAction<General>) {
      state.loading = false;
      state.currencyList = payload.currency;
      state.exchangeRateJson = payload.exchangeRate;
      state.measurementList = payload.measurement;
      state.currencyIdDefault = payload.currency.find(({ code }) => code === CURRENCY_CODE.VND)?.value ?? '';
    },
    getGeneralInformationFailure(state) {
      state.loading = false;
    },

    getAreaByCountryIdRequest(state, _: PayloadAction<AreaRequest>) {
      state.getAreaLoading = true;
    },
    getAreaByCountryIdSuccess(
      state,
      { payload }: PayloadAction<{ countryId: number | string; data: Area[] }>,
    ) {
      state.getAreaLoading = false;
      state.areaJson[payload.countryId] = payload.data;
    },
    getAreaByCountryIdFailure(state) {
      state.getAreaLoading = false;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(SettingActions.getUserSettingSuccess, (state, { payload }) => {
        state.currencyCodeSetting = payload?.currencyCode ?? '';
      })
      .addCase(SettingActions.updateUserSettingSuccess, (state, { payload }) => {
        if (payload.currencyCode) state.currencyCodeSetting = payload.currencyCode;
      }),
});

export const { actions: GeneralInformationActions, reducer: GeneralInformationReducer } = slice;
