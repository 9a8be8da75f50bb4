/*
 * Keeps the display choices made on this device and the loading flags of the server's settings.
 * The settings' values are not held here, only whether they are being read or written. The reducer
 * is wrapped so that the display choices outlast a restart.
 */
import { createReducer } from '@reduxjs/toolkit';

import { SETTING_PERSIST_KEY } from '@/Config/storageKeys';

import { addLoadingFlags } from '../loadingFlags';
import { persistSlice } from '../persistence';
import { SettingActions as A, type ColorScheme } from './actions';

const initialState = {
  getUserSettingLoading: false,
  updateUserSettingLoading: false,
  userColorScheme: 'light' as ColorScheme,
  locationDetailSwipeGuideVisible: true,
};
type Store = { setting?: typeof initialState };

const reducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.updateColorScheme, (state, { payload }) => {
      state.userColorScheme = payload.colorSchemeName;
    })
    .addCase(A.updateLocationDetailSwipeGuideVisible, (state, { payload }) => {
      state.locationDetailSwipeGuideVisible = payload.isVisible;
    })
    .addCase(A.resetUpdateUserSettingLoading, (state) => {
      // Ends the loading without waiting for the request's own outcome.
      state.updateUserSettingLoading = false;
    });
  addLoadingFlags(builder, {
    getUserSettingLoading: A.getUserSettingRequest,
    updateUserSettingLoading: A.updateUserSettingRequest,
  });
});

/**
 * Only the two choices are stored. A stored loading flag could come back as true after a restart,
 * with no request left to end it.
 */
export const SettingReducer = persistSlice(
  SETTING_PERSIST_KEY,
  ['userColorScheme', 'locationDetailSwipeGuideVisible'],
  reducer,
);
export const SettingSelectors = {
  // The slice may be absent from the store, which reads as not loading.
  selectUpdateUserSettingLoading: (store: Store) => !!store.setting?.updateUserSettingLoading,
  // Undefined means that the slice is absent; null is a real choice, to follow the system.
  selectUserColorScheme: (store: Store) => store.setting?.userColorScheme,
  selectLocationDetailSwipeGuideVisible: (store: Store) => !!store.setting?.locationDetailSwipeGuideVisible,
};
