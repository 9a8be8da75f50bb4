import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = {
  /** Whether the animated splash may be shown; a notice that opened the app turns it off for good. */
  shouldShowMeteor: true,
  renderedFirstTime: false,
  showOnboarding: true,
};
type Store = { startup: typeof initialState };
type StorageNote = { _persist?: { rehydrated: boolean } };

const slice = createSlice({
  name: 'startup',
  initialState,
  reducers: {
    startup: () => undefined,
    setRenderedFirstTime(state, { payload }: PayloadAction<boolean>) {
      state.renderedFirstTime = payload;
    },
    setShouldShowMeteor(state, { payload }: PayloadAction<boolean>) {
      state.shouldShowMeteor = payload;
    },
    setShowOnboarding(state, { payload }: PayloadAction<boolean>) {
      state.showOnboarding = payload;
    },
  },
});

export const { actions: StartupActions, reducer: StartupReducer } = slice;
export const StartupSelectors = {
  /** False while a slow storage has not given the stored state yet: then nobody knows who is signed in. */
  selectIsRestored: (state: object) => (state as StorageNote)._persist?.rehydrated !== false,
  selectRenderedFirstTime: ({ startup }: Store) => startup.renderedFirstTime,
  selectShouldShowMeteor: ({ startup }: Store) => startup.shouldShowMeteor,
  selectShowOnboarding: ({ startup }: Store) => startup.showOnboarding,
};
