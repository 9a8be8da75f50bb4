import { call, put } from 'redux-saga/effects';

import { notifications } from '@/Device/notifications';
import { client } from '@/Services/graphql/client';
import { queueService } from '@/Services/queue';
import { AuthServiceApi, removeToken, setToken } from '@/Services/rest';
import { session } from '@/Services/session';
import { getDeviceToken } from '@/Utils/deviceInfo';

import { disablePushNotification } from '../Notification';
import { routine } from '../routine';
import { StartupActions } from '../Startup';
import { ProfileActions as A } from './actions';

export const loginSaga = routine(A.login, undefined, function* (_client, { token }) {
  setToken(token);
  yield put(StartupActions.startup());
});

/** The user has left already: what fails here ends by itself when the former tokens run out. */
const leaveServices = async (controller: AbortController) => {
  const deviceToken = await getDeviceToken();
  // A sign-in that did not wait any longer keeps its session and its push messages.
  if (controller.signal.aborted) return;
  await Promise.allSettled([AuthServiceApi.logout({ deviceToken }, controller), disablePushNotification()]);
};

export const logoutSaga = routine(A.logout, undefined, function* () {
  removeToken();
  // `clearStore` would also end the first requests of the guest, or of whoever signs in next.
  void client.cache.reset();
  queueService.clear();
  // Their texts are the former user's.
  notifications.cancelAll().catch(() => undefined);
  yield call(session.leave, leaveServices);
});
