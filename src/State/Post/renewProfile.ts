import { put } from 'redux-saga/effects';

import { getCurrentUserId } from '@/Utils/currentUser';

import { ProfileActions } from '../Profile/actions';

/**
 * For after a change of which posts stand on the user's profile: it shows how many there are, also of those that this
 * phone has not loaded, and an answer that came meanwhile may have counted the change already.
 */
export function* renewProfile() {
  const id = getCurrentUserId();
  if (id) yield put(ProfileActions.getProfileRequest({ id }));
}
