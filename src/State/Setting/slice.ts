import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { LANGUAGE } from '@/Config/language';
import { SETTING_PERSIST_KEY } from '@/Config/storageKeys';

import { persistSlice } from '../persistence';

/** The settings that the server keeps; a change carries only what changes. */
export type UserSettings = { language?: LANGUAGE; currencyCode?: string };

const initialState = {
  getUserSettingLoading: false,
  updateUserSettingLoading: false,
  /** Null follows the system. */
  userColorScheme: 'light' as 'light' | 'dark' | null,
  locationDetailSwipeGuideVisible: true,
};
type Slice = typeof initialState;
type Store = { setting?: Slice };

const slice = createSlice({
  name: 'Setting',
  initialState,
  reducers: {
    updateColorScheme(state, { payload }: PayloadAction<{ colorSchemeName: Slice['userColorScheme'] }>) {
      state.userColorScheme = payload.colorSchemeName;
    },
    updateLocationDetailSwipeGuideVisible(state, { payload }: PayloadAction<{ isVisible: boolean }>) {
      state.locationDetailSwipeGuideVisible = payload.isVisible;
    },
    resetUpdateUserSettingLoading(state) {
      state.updateUserSettingLoading = false;
    },

    getUserSettingRequest(state) {
      state.getUserSettingLoading = true;
    },
    getUserSettingSuccess(state, _: PayloadAction<UserSettings | null | undefined>) {
      state.getUserSettingLoading = false;
    },
    getUserSettingFailure(state) {
      state.getUserSettingLoading = false;
    },

    updateUserSettingRequest(state, _: PayloadAction<UserSettings>) {
      state.updateUserSettingLoading = true;
    },
    updateUserSettingSuccess(state, _: PayloadAction<UserSettings>) {
      state.updateUserSettingLoading = false;
    },
    updateUserSettingFailure(state) {
      state.updateUserSettingLoading = false;
    },
  },
});

export const SettingActions = slice.actions;
export const SettingReducer = persistSlice(
  SETTING_PERSIST_KEY,
  ['userColorScheme', 'locationDetailSwipeGuideVisible'],
  slice.reducer,
);
export const SettingSelectors = {
  selectUpdateUserSettingLoading: (store: Store) => !!store.setting?.updateUserSettingLoading,
  selectUserColorScheme: (store: Store) => store.setting?.userColorScheme,
  selectLocationDetailSwipeGuideVisible: (store: Store) => !!store.setting?.locationDetailSwipeGuideVisible,
};
