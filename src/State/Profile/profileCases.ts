import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { ProfileActions as A } from './actions';
import { mergeUser, type ProfileState } from './state';

type Pictures = { avatar?: unknown; cover?: unknown };
const setUpdating = (state: ProfileState, { avatar, cover }: Pictures, busy: boolean) => {
  state.loadingUpdateProfile = busy;
  if (avatar) state.loadingUpdateAvatar = busy;
  if (cover) state.loadingUpdateCover = busy;
};

export const addProfileCases = (builder: ActionReducerMapBuilder<ProfileState>) =>
  builder
    .addCase(A.getProfileRequest, (state) => {
      state.loadingProfile = true;
    })
    .addCase(A.getProfileSuccess, (state, { payload }) => {
      state.loadingProfile = false;
      mergeUser(state, payload.id, payload);
      if (payload.id === state.currentUserId) state.isSetPassword = !!payload.isSetPassword;
    })
    .addCase(A.getProfileFailure, (state) => {
      state.loadingProfile = false;
    })
    .addCase(A.updateProfileRequest, (state, { payload }) => setUpdating(state, payload.data, true))
    .addCase(A.updateProfileSuccess, (state, { payload }) => {
      setUpdating(state, payload.data, false);
      mergeUser(state, state.currentUserId, payload.data);
    })
    .addCase(A.updateProfileFailure, (state, { payload }) => setUpdating(state, payload.data, false));
