import { call, put } from 'redux-saga/effects';

import { client } from '@/Services/graphql/client';
import { AuthServiceApi, removeToken, setToken } from '@/Services/rest';
import { getDeviceToken } from '@/Utils/deviceInfo';
import { getUserToken } from '@/Utils/tokens';

import { disablePushNotification } from '../Notification';
import { routine } from '../routine';
import { StartupActions } from '../Startup';
import { ProfileActions as A } from './actions';

export const loginSaga = routine(A.login, undefined, function* (_client, { token, currentUser }) {
  setToken(token);
  yield put(A.getProfileRequest({ id: currentUser.id }));
  yield put(StartupActions.startup());
});

/** The user has left already: what fails here ends by itself when the former tokens run out. */
const leaveServices = async () => {
  const deviceToken = await getDeviceToken();
  // A sign-in that came meanwhile keeps its push messages.
  const isSignedOut = !getUserToken();
  await Promise.allSettled([
    AuthServiceApi.logout({ deviceToken }),
    isSignedOut && disablePushNotification(),
  ]);
};

export const logoutSaga = routine(A.logout, undefined, function* () {
  removeToken();
  // `clearStore` would also end the first requests of the guest, or of whoever signs in next.
  void client.cache.reset();
  yield call(leaveServices);
});
