import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { ProfileActions as A } from './actions';
import type { UserRecord } from './records';
import { initialState, mergeUser, type ProfileState } from './state';

/** Leaves the next account nothing that was true only for the former one. */
const withoutPersonalMarks = (user: UserRecord): UserRecord => {
  const { followStatusOfMe, followStatusWithMe, isBlocked, postAll, countPostAll, ...rest } = user;
  return rest;
};
const withoutPrivateFields = (user: UserRecord): UserRecord => {
  const { email, username, phone, birthday, address, gender, ...rest } = user;
  return rest;
};

export const addSessionCases = (builder: ActionReducerMapBuilder<ProfileState>) =>
  builder
    .addCase(A.login, (state, { payload }) => {
      state.token = payload.token;
      state.refreshToken = payload.refreshToken;
      state.isSetPassword = payload.isSetPassword;
      state.currentUserId = payload.currentUser.id;
      state.lastUserEmail = payload.saveLastUserEmail || '';
      state.blockInfo = null;
      mergeUser(state, payload.currentUser.id, payload.currentUser);
    })
    .addCase(A.logout, (state, { payload }) => {
      const objectUsers = Object.fromEntries(
        Object.entries(state.objectUsers).map(([id, user]) => [
          id,
          withoutPersonalMarks(Number(id) === state.currentUserId ? withoutPrivateFields(user) : user),
        ]),
      );
      const blockInfo = payload && Object.keys(payload).length ? payload : null;
      return { ...initialState, objectUsers, blockInfo, appleAccountInfo: state.appleAccountInfo };
    })
    .addCase(A.setInfoAccountApple, (state, { payload }) => {
      state.appleAccountInfo = payload;
    })
    .addCase(A.setBlockInfo, (state, { payload }) => {
      state.blockInfo = payload;
    })
    .addCase(A.renewAccessTokenSuccess, (state, { payload }) => {
      state.token = payload.accessToken;
      state.refreshToken = payload.refreshToken;
    })
    .addCase(A.createNewPasswordSuccess, (state) => {
      state.isSetPassword = true;
    })
    .addCase(A.getTokenFbSuccess, (state, { payload }) => {
      state.tokenFb = payload;
    });
