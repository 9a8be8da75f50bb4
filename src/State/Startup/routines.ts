import { call, put, select } from 'redux-saga/effects';

import { owedLogout } from '@/Services/owedLogout';
import { setToken } from '@/Services/rest';
import { session } from '@/Services/session';

import { GeneralInformationActions } from '../GeneralInformation';
import { HomeSearchActions } from '../HomeSearch';
import { disablePushNotification } from '../Notification';
import { ProfileActions, ProfileSelectors } from '../Profile';
import { routine } from '../routine';
import { SettingActions } from '../Setting';
import { StickerActions } from '../Sticker';
import { StartupActions, StartupSelectors } from './slice';

/** What every start, every sign-in, every line that is back and a late stored state ask for. */
export const startup = routine(StartupActions.startup, undefined, function* () {
  const token: string = yield select(ProfileSelectors.selectToken);
  yield put(HomeSearchActions.getCountriesRequest());
  yield put(GeneralInformationActions.getGeneralInformationRequest());
  setToken(token);
  if (!token) {
    // Only at the launch: when a line is back, a log-out or a sign-in may be on its way.
    const isRestored: boolean = yield select(StartupSelectors.selectIsRestored);
    if (!isRestored) return;
    if (!session.wasLeft()) yield call(session.leave, disablePushNotification);
    yield call(owedLogout.settle);
    return;
  }
  const id: number = yield select(ProfileSelectors.selectCurrentUserId);
  // What is stored of the user is as old as the last visit to the profile.
  yield put(ProfileActions.getProfileRequest({ id }));
  yield put(StickerActions.getStickerTypeRequest());
  yield put(SettingActions.getUserSettingRequest());
});

export const writes = [startup];
