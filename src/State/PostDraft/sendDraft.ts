import type { Action, Dispatch } from '@reduxjs/toolkit';

import { getCurrentUserId } from '@/Utils/currentUser';

import { PostDraftActions, type PostDraft } from './slice';

type Ending = { subject?: string; callback?: (error?: unknown) => void; onRetry?: () => void };

/** Sends what was written, also again from the offer to retry. Until the service has it, it is kept. */
export const sendDraft = <Payload extends object>(
  dispatch: Dispatch,
  { key, draft: written }: { key: string; draft: PostDraft },
  create: (payload: Payload & Ending) => Action,
  payload: Payload,
) => {
  const send = () => {
    const draft = { ...written, loading: true };
    const writer = getCurrentUserId();
    const callback = (error?: unknown) => {
      // The next user of the phone finds nothing.
      if (writer !== getCurrentUserId()) return;
      dispatch(PostDraftActions[error ? 'returnDraft' : 'dropDraft']({ key, draft }));
    };
    dispatch(PostDraftActions.keepDraft({ key, draft }));
    dispatch(create({ ...payload, subject: key, callback, onRetry: send }));
  };
  send();
};
