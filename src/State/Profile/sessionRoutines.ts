import { call, put } from 'redux-saga/effects';

import { orElse } from '@/Device/crashReporting/orElse';
import { leftovers } from '@/Device/leftovers';
import { notifications } from '@/Device/notifications';
import { client } from '@/Services/graphql/client';
import { owedLogout } from '@/Services/owedLogout';
import { queueService } from '@/Services/queue';
import { removeToken, setToken } from '@/Services/rest';

import { routine } from '../routine';
import { StartupActions } from '../Startup';
import { ProfileActions as A } from './actions';

export const loginSaga = routine(A.login, undefined, function* (_client, { token }) {
  setToken(token);
  yield call(owedLogout.forget);
  yield put(StartupActions.startup());
});

export const logoutSaga = routine(A.logout, undefined, function* () {
  removeToken();
  // `clearStore` would also end the first requests of the guest, or of whoever signs in next.
  void client.cache.reset();
  queueService.clear();
  // Their texts are the former user's.
  notifications.cancelAll().catch(orElse(undefined));
  leftovers.removeMedia().catch(orElse(undefined));
  yield call(owedLogout.add);
});
