/*
 * Keeps the tokens, the signed-in user's id and the notices of the login screen. A login fills
 * them together and merges the user into the records, where the selectors look that id up.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { ProfileActions as A } from './actions';
import { mergeUser, type ProfileState } from './state';

export const addSessionCases = (builder: ActionReducerMapBuilder<ProfileState>) =>
  builder
    .addCase(A.login, (state, { payload }) => {
      state.token = payload.token;
      state.refreshToken = payload.refreshToken;
      state.isSetPassword = payload.isSetPassword;
      state.currentUserId = payload.currentUser.id;
      state.lastUserEmail = payload.saveLastUserEmail || '';
      // A successful login ends whatever notice a former log-out or setBlockInfo has left.
      state.blockInfo = null;
      mergeUser(state, payload.currentUser.id, payload.currentUser);
    })
    .addCase(A.logout, (state, { payload }) => {
      // Only a log-out that brings a reason replaces the notice; a plain one has no payload and
      // leaves it.
      if (payload && Object.keys(payload).length) state.blockInfo = payload;
    })
    .addCase(A.setInfoAccountApple, (state, { payload }) => {
      state.appleAccountInfo = payload;
    })
    .addCase(A.setBlockInfo, (state, { payload }) => {
      state.blockInfo = payload;
    })
    .addCase(A.renewAccessTokenSuccess, (state, { payload }) => {
      // Both tokens are replaced together, so that the pair stays from one renewal.
      state.token = payload.accessToken;
      state.refreshToken = payload.refreshToken;
    })
    .addCase(A.createNewPasswordSuccess, (state) => {
      state.isSetPassword = true;
    })
    .addCase(A.getTokenFbSuccess, (state, { payload }) => {
      state.tokenFb = payload;
    });
