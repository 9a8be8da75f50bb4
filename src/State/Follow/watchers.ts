import { put, take, type Effect } from 'redux-saga/effects';

import { requestEnded } from '../loadingFlags';
import { ProfileActions } from '../Profile/actions';
import { signedOut } from '../routine';
import { FollowActions as A, type FollowPair } from './actions';

const CHANGES = [A.followUser, A.unFollowUser, A.acceptFollowUser, A.rejectFollower].map(({ type }) => type);

type Ended = ReturnType<typeof requestEnded>;

/**
 * Asks after each change, also a refused one, how the two stand to each other and for the numbers of both: what was read
 * meanwhile may have counted it or not. Where the line is lost, `lostAnswers.ts` asks again when it is back.
 */
export function* readChangedUsers(): Generator<Effect, void, Ended> {
  while (true) {
    const { payload } = yield take(requestEnded.match);
    const { type, payloads, error } = payload;
    if (!CHANGES.includes(type) || error === signedOut) continue;
    for (const { userId, followingId } of payloads as FollowPair[])
      for (const id of [userId, followingId]) yield put(ProfileActions.getProfileRequest({ id }));
  }
}
