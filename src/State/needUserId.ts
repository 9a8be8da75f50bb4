import { select, type Effect } from 'redux-saga/effects';

import { ProfileSelectors } from './Profile/selectors';
import { signedOut } from './routine';

/** The user whose own things are asked for; a guest's request ends here. */
export function* needUserId(): Generator<Effect, number, number | undefined> {
  const userId = yield select(ProfileSelectors.selectCurrentUserId);
  if (!userId) throw signedOut;
  return userId;
}
