/*
 * Reads the user's settings from the server and sends changes to them. Neither saga stores the
 * values itself: they travel in the success actions, for the reducers that use them.
 */
import { put } from 'redux-saga/effects';

import { GET_USER_SETTING_QUERY, UPDATE_USER_SETTING_MUTATION } from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';

import { inTurn } from '../inTurn';
import { routine, wait } from '../routine';
import { SettingActions as A, type UserSettings } from './actions';

export const getUserSetting = routine(A.getUserSettingRequest, A.getUserSettingFailure, function* (client) {
  const { getUserSettings } = yield* wait(query(GET_USER_SETTING_QUERY, {}, client));
  yield put(A.getUserSettingSuccess(getUserSettings as UserSettings | null));
});

export const updateUserSetting = routine(
  A.updateUserSettingRequest,
  A.updateUserSettingFailure,
  function* (client, { callback: _, ...input }) {
    // `callback` has been taken out of the input, as it is for the caller and not for the server.
    const send = () => mutate(UPDATE_USER_SETTING_MUTATION, { input } as never, client);
    // One key for all settings, so that changes go out one after another and the latest is also
    // the last to arrive.
    yield* wait(inTurn('user setting', send));
    yield put(A.updateUserSettingSuccess(input));
  },
);

export const reads = [getUserSetting];
export const writes = [updateUserSetting];
