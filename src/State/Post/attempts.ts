import type { PayloadActionCreator } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';

import { t, type TextKey } from '@/Locales';
import { beginAttempt, endAttempts } from '@/Utils/retryOffers';
import { GlobalDispatch } from '@/Utils/storeHandle';
import { checkIsGone, tellFailure } from '@/Utils/tellFailure';

import type { Steps } from '../routine';
import { PostActions as A, type Write } from './actions';

/** All changes of a post are attempts at one thing: a former one would write its text over the newer one. */
export const getPostSubject = (id: number) => `post-${id}`;
export const getShareSubject = (postId: number) => `share-${postId}`;

export const forgetPost = (id: number) => {
  endAttempts(getPostSubject(id));
  endAttempts(getShareSubject(id));
};

type Options<Payload> = {
  request: PayloadActionCreator<Payload>;
  payload: Payload;
  subject: string;
  failedText: TextKey;
  /** The post that is changed or shared. */
  postId?: number;
  /** Wraps the retry, for instance to allow only one at a time. */
  guard?: (retry: () => void) => () => void;
};

/** Writes a post, and offers to send the same request again when that fails. */
export function* tryToWrite<Payload extends Write, Answer>(
  { request, payload, subject, failedText, postId, guard = (retry) => retry }: Options<Payload>,
  write: () => Steps<Answer>,
): Steps<Answer> {
  const offerRetry = beginAttempt(subject);
  try {
    const answer = yield* write();
    endAttempts(subject);
    return answer;
  } catch (error) {
    if (postId && checkIsGone(error)) {
      // It would fail for ever. The post goes only if the service no longer has it.
      tellFailure(error);
      yield put(A.getPostById(postId));
    } else {
      const retry = payload.onRetry ?? (() => void GlobalDispatch(request(payload)));
      offerRetry(t(failedText), guard(retry));
    }
    throw error;
  }
}
