/*
 * Holds the list of default post backgrounds. The request action starts the read, and the success
 * action stores what it brought for the selector to return.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { PostBackgroundRecord } from './formatters';

const initialState = { listBackgroundDefault: [] as PostBackgroundRecord[] };
type Store = { backgroundDefault: typeof initialState };

const slice = createSlice({
  name: 'backgroundDefault',
  initialState,
  reducers: {
    // Leaves the state alone, but has to exist: it creates the action that the routine is bound
    // to.
    getListBackgroundDefaultRequest() {},
    getListBackgroundDefaultSuccess(state, { payload }: PayloadAction<PostBackgroundRecord[]>) {
      state.listBackgroundDefault = payload;
    },
  },
});

export const { actions: BackgroundDefaultActions, reducer: BackgroundDefaultReducer } = slice;
export const BackgroundDefaultSelectors = {
  selectListBackgroundDefault: ({ backgroundDefault }: Store) => backgroundDefault.listBackgroundDefault,
};
