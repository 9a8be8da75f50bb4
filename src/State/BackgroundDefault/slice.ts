import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { PostBackgroundRecord } from './formatters';

const initialState = { loading: false, listBackgroundDefault: [] as PostBackgroundRecord[] };
type Store = { backgroundDefault: typeof initialState };

const slice = createSlice({
  name: 'backgroundDefault',
  initialState,
  reducers: {
    getListBackgroundDefaultRequest(state) {
      state.loading = true;
    },
    getListBackgroundDefaultSuccess(state, { payload }: PayloadAction<PostBackgroundRecord[]>) {
      state.loading = false;
      state.listBackgroundDefault = payload;
    },
    getListBackgroundDefaultFailure(state) {
      state.loading = false;
    },
  },
});

export const { actions: BackgroundDefaultActions, reducer: BackgroundDefaultReducer } = slice;
export const BackgroundDefaultSelectors = {
  selectListBackgroundDefault: ({ backgroundDefault }: Store) => backgroundDefault.listBackgroundDefault,
};
