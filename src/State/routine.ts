import type { ApolloClient } from '@apollo/client';
import type { Action, PayloadActionCreator } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { cancel, put, spawn, take, type Effect } from 'redux-saga/effects';

import { crashReporting } from '@/Device/crashReporting';

/* oxlint-disable typescript/no-explicit-any -- what a step gives back is known only to the step itself */
export type Steps<Answer = unknown> = Generator<Effect | Promise<unknown>, Answer, any>;

/** What a request may carry: called once, error first, then what the routine gives. */
export type Callback<Answer = void> = { callback?: (error?: unknown, answer?: Answer) => void };

export type Routine = {
  (client: ApolloClient, action: any): Steps<void>;
  request: { type: string };
  failure?: (payload: any) => Action;
  key: (payload: any) => unknown;
};

/** Waits for a promise inside a routine and keeps its type. */
export function* wait<Answer>(promise: Promise<Answer>): Generator<Promise<Answer>, Answer, Answer> {
  return yield promise;
}

export const overtaken = new Error('A newer request took the place of this one');

/** Tells a request's caller how it ended. A fault in what the screen makes of that is not the routine's. */
const report = (payload: unknown, ...ending: [error?: unknown, answer?: unknown]) => {
  try {
    (payload as Callback<unknown> | undefined)?.callback?.(...ending);
  } catch (fault) {
    crashReporting.recordError(fault);
  }
};

/**
 * An effect routine that knows its request. Any error ends in the failure action, and the request's
 * callback is called in every case, so that no spinner stays. `key` tells runs apart that may go side by
 * side, such as the reads of two regions.
 */
export const routine = <Payload>(
  request: PayloadActionCreator<Payload>,
  failure: ((payload: any) => Action) | undefined,
  work: (client: ApolloClient, payload: Payload) => Steps,
  key: (payload: Payload) => unknown = () => undefined,
): Routine =>
  Object.assign(
    function* (client: ApolloClient, { payload }: { payload: Payload }): Steps<void> {
      let error: unknown = overtaken;
      let answer: unknown;
      try {
        answer = yield* work(client, payload);
        error = undefined;
      } catch (cause) {
        error = cause;
        crashReporting.recordError(cause);
        if (failure) yield put(failure(payload));
      } finally {
        report(payload, error, answer);
      }
    },
    { request, failure, key },
  );

type Run = { key: unknown; task: Task; payload: unknown };

/**
 * Starts a run for each request. What happens while one of the same key is still going is the policy: the
 * newest request takes over, each runs beside the others, or the first one has its time. Signing out ends
 * them all, so that nothing of the former user arrives late; their flags are cleared as after a failure.
 */
const watch = (policy: 'latest' | 'each' | 'first') =>
  function* (client: ApolloClient, run: Routine, signOut: string): Steps<void> {
    let runs: Run[] = [];
    while (true) {
      const action = yield take([run.request.type, signOut]);
      const { payload } = action;
      runs = runs.filter(({ task }) => task.isRunning());

      if (action.type === signOut && run.request.type !== signOut) {
        for (const { task, payload: request } of runs) {
          yield cancel(task);
          if (run.failure) yield put(run.failure(request));
        }
        continue;
      }

      const key = run.key(payload);
      const former = runs.find((other) => other.key === key);
      if (former && policy === 'first') {
        report(payload, overtaken);
        continue;
      }
      if (former && policy === 'latest') yield cancel(former.task);
      // Not `fork`: an error that escapes one run would end all routines of the app.
      runs.push({ key, payload, task: yield spawn(run, client, action) });
    }
  };

/** Reads: the newest request of a key wins. */
export const takeLatestByKey = watch('latest');

/** Writes: every request runs to its end, whatever request comes after it. */
export const takeEach = watch('each');

/** Pages that must follow each other: while one of a key runs, a further request is refused. */
export const takeFirst = watch('first');
