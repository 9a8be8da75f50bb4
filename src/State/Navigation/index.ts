/*
 * Holds the index of the active bottom tab, stored as given without a range check; the selector
 * expects the reducer under the key `navigation`, in lower case, unlike the slice's own name.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = { /** The active tab's place in the bar, from 0. */ activeTabBarBottom: 0 };

const slice = createSlice({
  name: 'Navigation',
  initialState,
  reducers: {
    setActiveTabBarBottom(state, { payload }: PayloadAction<number>) {
      state.activeTabBarBottom = payload;
    },
  },
});

export const { actions: NavigationActions, reducer: NavigationReducer } = slice;
export const NavigationSelectors = {
  selectActiveTabBarBottom: ({ navigation }: { navigation: typeof initialState }) =>
    navigation.activeTabBarBottom,
};
