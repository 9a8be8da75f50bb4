import { call, put } from 'redux-saga/effects';

import { notifications } from '@/Device/notifications';
import { client } from '@/Services/graphql/client';
import { AuthServiceApi, removeToken, setToken } from '@/Services/rest';
import { getDeviceToken } from '@/Utils/deviceInfo';
import { getUserToken } from '@/Utils/tokens';

import { routine } from '../routine';
import { StartupActions } from '../Startup';
import { ProfileActions as A } from './actions';

export const loginSaga = routine(A.login, undefined, function* (_client, { token, currentUser }) {
  setToken(token);
  yield put(A.getProfileRequest({ id: currentUser.id }));
  yield put(StartupActions.startup());
});

const isSignedOut = () => !getUserToken();

/** Steps that may fail one by one; a sign-in that came meanwhile keeps its header and its push messages. */
const leaveServices = async () => {
  const deviceToken = await getDeviceToken();
  const steps = [
    () => isSignedOut() && notifications.turnOff(),
    () => client.clearStore(),
    () => AuthServiceApi.logout({ deviceToken }),
  ];
  for (const step of steps)
    try {
      await step();
    } catch {
      // The user has left already; the service ends the session when its tokens run out.
    }
};

export const logoutSaga = routine(A.logout, undefined, function* () {
  removeToken();
  yield call(leaveServices);
});
