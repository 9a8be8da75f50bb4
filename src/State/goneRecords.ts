import type { Action } from '@reduxjs/toolkit';
import { put, take } from 'redux-saga/effects';

import { checkIsGone } from '@/Utils/tellFailure';

import { requestEnded } from './loadingFlags';
import { PlanActions } from './Plan/actions';
import { PostActions } from './Post/actions';
import type { Steps } from './routine';
import { VoucherActions } from './Voucher/actions';

type Id = number | null;
type Request = {
  postId?: Id;
  voucherId?: Id;
  planId?: Id;
  /** A report. */
  data?: { targetPostId?: Id; targetVoucherId?: Id };
};

/** What to do when the service no longer has what a request was about. */
function* askAgain(type: string, { data, planId, ...request }: Request): Generator<Action> {
  const { postId = data?.targetPostId, voucherId = data?.targetVoucherId } = request;
  // A refusal may mean something else that the request names. So each is asked for, and goes with that answer.
  if (postId) yield PostActions.getPostById(postId);
  if (voucherId)
    yield type === VoucherActions.getVoucherByIdRequest.type
      ? VoucherActions.deleteVoucherSuccess({ voucherId })
      : VoucherActions.getVoucherByIdRequest({ voucherId });
  if (planId)
    yield type === PlanActions.getPlanRequest.type
      ? PlanActions.deletePlanSuccess({ planId })
      : PlanActions.getPlanRequest({ planId });
}

/** What was deleted elsewhere leaves the lists once a comment, a reaction or anything else about it is refused. */
function* leaveOutGone(): Steps<void> {
  while (true) {
    const { payload }: ReturnType<typeof requestEnded> = yield take(requestEnded.match);
    if (!checkIsGone(payload.error)) continue;
    for (const request of payload.payloads)
      for (const action of askAgain(payload.type, Object(request) as Request)) yield put(action);
  }
}

export const watchers = [leaveOutGone];
