import type { ApolloClient } from '@apollo/client';
import { REHYDRATE } from 'redux-persist';
import { delay, put, select, takeLatest } from 'redux-saga/effects';

import { TIME_OUT_REQUEST } from '@/Config/endpoints';
import { crashReporting } from '@/Device/crashReporting';
import { getCurrentUserId } from '@/Utils/currentUser';
import { endAttempts, isInHand } from '@/Utils/retryOffers';
import { checkIsUnsure } from '@/Utils/tellFailure';

import { AttemptActions as A, AttemptSelectors, type Attempt } from './Attempt/slice';
import { ProfileActions } from './Profile/actions';
import type { Steps } from './routine';
import { StartupActions } from './Startup/slice';
import { findKind, findWritten } from './writeOnce';

/** Seconds before each look: a line may break for a moment only, and a slow service may still be at it. */
const PAUSES = [0, 10, 60, 300, 1800];

/** Milliseconds after which the service surely has nothing of what it does not tell of. */
const SETTLED = 120_000;

/**
 * Whether it came while its answer was awaited. What came later, or long before, the user may have written on another
 * phone, in place of the one that failed here.
 */
const isInTime = ({ createdAt }: { createdAt?: string | null }, { sentAt }: Attempt) =>
  Math.abs(Date.parse(createdAt ?? '') - sentAt) < TIME_OUT_REQUEST;

/** What has been found may be a wanted attempt that says the same: in doubt it stays. */
const isWanted = (found: { id: number }, kind: string, unsure: readonly Attempt[]) =>
  unsure.some(
    (other) =>
      other.kind === kind &&
      !other.isGivenUp &&
      found.id > (other.newestId ?? 0) &&
      findKind(kind)!.isSame(found, other.sent),
  );

function* look(client: ApolloClient, attempt: Attempt): Steps<void> {
  const kind = findKind(attempt.kind)!;
  const found = yield* findWritten(client, kind, attempt);
  if (!found) return;
  if (attempt.isGivenUp) {
    const unsure: readonly Attempt[] = yield select(AttemptSelectors.selectUnsure);
    if (kind.remove && isInTime(found, attempt) && !isWanted(found, attempt.kind, unsure))
      yield* kind.remove(client, found, attempt.sent);
    yield put(A.settle({ ...attempt, id: found.id }));
    return;
  }
  // Where there is no offer to try again, the form may still be open.
  yield put(kind.remove ? A.settle({ ...attempt, id: found.id }) : A.find(attempt));
  endAttempts(attempt.subject);
  yield* kind.show(found, attempt.sent, attempt.subject);
}

const isOpen = ({ kind, subject, isFound, isGivenUp }: Attempt) =>
  !isFound && !!findKind(kind) && (!!isGivenUp || !isInHand(subject));

/** Those that the user wants come first: what is left may be one that was given up. */
const selectOpen = (state: Parameters<typeof AttemptSelectors.selectUnsure>[0]) => {
  const open = AttemptSelectors.selectResting(state).filter(isOpen);
  return [...open.filter(({ isGivenUp }) => !isGivenUp), ...open.filter(({ isGivenUp }) => isGivenUp)];
};

function* lookForAll(client: ApolloClient): Steps<void> {
  // The stored attempts may come before their writer.
  if (!getCurrentUserId()) return;
  for (const seconds of PAUSES) {
    const unsure: readonly Attempt[] = yield select(AttemptSelectors.selectUnsure);
    if (unsure.every(({ isFound }) => isFound)) return;
    yield delay(seconds * 1000);
    for (const attempt of yield select(selectOpen)) {
      try {
        yield* look(client, attempt);
      } catch (error) {
        if (checkIsUnsure(error)) break;
        crashReporting.recordError(error);
      }
      const isOld = Date.now() - attempt.sentAt > SETTLED;
      const held: Attempt | undefined = yield select(AttemptSelectors.selectSame(attempt));
      if (isOld && held && !held.isFound) yield put(A.settle(attempt));
    }
  }
}

/**
 * When the answer to something new is lost, the service may have it all the same. The user has been told that it
 * failed: here the app looks, again when the line is back and after a start. While something of the same kind is
 * being written it waits.
 */
function* lookForLostWrites(client: ApolloClient): Steps<void> {
  const { begin, end, giveUp } = A;
  const [{ startup }, { logout }] = [StartupActions, ProfileActions];
  yield takeLatest(
    [REHYDRATE, ...[begin, end, giveUp, startup, logout].map(({ type }) => type)],
    lookForAll,
    client,
  );
}

export const watchers = [lookForLostWrites];
