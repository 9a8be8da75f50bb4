/*
 * Holds the language of the app: it starts with the current locale, then follows the user's
 * settings from the server or a choice made on the device, and is persisted. Readers go through
 * the selector, which turns a stored value without texts into a usable language.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { toLanguage, type LANGUAGE } from '@/Config/language';
import { LANGUAGE_PERSIST_KEY } from '@/Config/storageKeys';
import { getLocale } from '@/Locales';

import { persistSlice } from '../persistence';
import { SettingActions } from '../Setting';

type Slice = { language: LANGUAGE | '' };
type Store = { language?: Slice };

const slice = createSlice({
  name: 'Language',
  // A function, so the locale is read when the first state is made, not when the slice is defined.
  initialState: (): Slice => ({ language: getLocale() }),
  reducers: {
    /** Changes the language of this device alone. */
    setLanguageLocal(state, { payload }: PayloadAction<LANGUAGE>) {
      state.language = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(SettingActions.getUserSettingSuccess, (state, { payload }) => {
        // Settings without a language store '', which the selector reads as 'vi'.
        state.language = payload?.language ?? '';
      })
      .addCase(SettingActions.updateUserSettingSuccess, (state, { payload }) => {
        // An update may concern other settings only; the language then stays.
        if (payload.language) state.language = payload.language;
      }),
});

export const LanguageActions = slice.actions;
export const LanguageReducer = persistSlice(LANGUAGE_PERSIST_KEY, ['language'], slice.reducer);
export const LanguageSelectors = {
  selectLanguage: (store: Store) => toLanguage(store.language?.language),
};
