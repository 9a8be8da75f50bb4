/*
 * Merges users and profiles into the records and follows the progress of picture changes. The
 * flags are set when an update is requested and cleared by its success or failure.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { ProfileActions as A } from './actions';
import { mergeUser, type ProfileState } from './state';

type Pictures = { avatar?: unknown; cover?: unknown };
/**
 * Only a picture named in the change moves its flag, so the success data must carry avatar or
 * cover again, as updateProfile sees to. A change of texts touches neither.
 */
const setPictures = (state: ProfileState, { avatar, cover }: Pictures, busy: boolean) => {
  if (avatar) state.loadingUpdateAvatar = busy;
  if (cover) state.loadingUpdateCover = busy;
};

export const addProfileCases = (builder: ActionReducerMapBuilder<ProfileState>) =>
  builder
    .addCase(A.addUsers, (state, { payload }) => {
      for (const user of payload.users) mergeUser(state, user.id, user);
    })
    .addCase(A.getProfileSuccess, (state, { payload }) => {
      mergeUser(state, payload.id, payload);
      // The flag concerns the signed-in user alone, so reading somebody else's profile must not
      // alter it.
      if (payload.id === state.currentUserId) state.isSetPassword = !!payload.isSetPassword;
    })
    .addCase(A.updateProfileRequest, (state, { payload }) => setPictures(state, payload.data, true))
    .addCase(A.updateProfileSuccess, (state, { payload }) => {
      setPictures(state, payload.data, false);
      mergeUser(state, state.currentUserId, payload.data);
    })
    .addCase(A.updateProfileFailure, (state, { payload }) => setPictures(state, payload.data, false));
