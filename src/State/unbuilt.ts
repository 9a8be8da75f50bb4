import { put } from 'redux-saga/effects';
import type { Action, PayloadActionCreator } from '@reduxjs/toolkit';

import type { Callback, Routine } from './routine';

/** Holds the place of a domain that is still to be built. */
export const emptyReducer = (state: Record<string, never> = {}) => state;

/** A request that nothing answers yet: it ends like a failed one, so that no caller waits for ever. */
export const unbuilt = (
  request: PayloadActionCreator<unknown>,
  failure?: (payload: unknown) => Action,
): Routine =>
  Object.assign(
    function* (_client: unknown, { payload }: { payload?: Callback<unknown> }) {
      if (failure) yield put(failure(payload));
      payload?.callback?.(new Error(`${request.type} is not built yet`));
    },
    { request, failure, key: () => undefined },
  );
