import type { ApolloClient } from '@apollo/client';
import type { Action, PayloadActionCreator } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { cancel, put, spawn, take, type Effect } from 'redux-saga/effects';

import { crashReporting } from '@/Device/crashReporting';
import { isEqual } from '@/Utils/isEqual';
import { QuietFailure } from '@/Utils/tellFailure';

import { requestEnded } from './loadingFlags';

/* oxlint-disable typescript/no-explicit-any -- what a step gives back is known only to the step itself */
export type Steps<Answer = unknown> = Generator<Effect | Promise<unknown>, Answer, any>;

/** What a request may carry: called once, error first, then what the routine gives. */
export type Callback<Answer = void> = { callback?: (error?: unknown, answer?: Answer) => void };
/** What is new names the kept form that it comes from: see `useKeptForm`. */
export type FromForm = { subject?: string };

export type Routine = {
  request: { type: string };
  failure?: (payload: any, error: unknown) => Action;
  work: (client: ApolloClient, payload: any) => Steps;
  key: (payload: any) => unknown;
};

/** Waits for a promise inside a routine and keeps its type. */
export function* wait<Answer>(promise: Promise<Answer>): Generator<Promise<Answer>, Answer, Answer> {
  return yield promise;
}

export const refused = new QuietFailure('An earlier request of this kind is still on its way');
export const signedOut = new QuietFailure('The user has signed out');

/**
 * An effect routine that knows its request. Any error ends in the failure action, and the request's
 * callback is called in every case, so that no spinner stays. `key` tells runs apart that may go side by
 * side, such as the reads of two regions.
 */
export const routine = <Payload>(
  request: PayloadActionCreator<Payload>,
  failure: ((payload: any, error: unknown) => Action) | undefined,
  work: (client: ApolloClient, payload: Payload) => Steps,
  key: (payload: Payload) => unknown = () => undefined,
): Routine => ({ request, failure, work, key });

type Run = {
  routine: Routine;
  key: unknown;
  payload: unknown;
  /** The payloads of all requests that end with this run: its own, and those that it took over from. */
  asked: unknown[];
  beganAt: number;
  /** A run that waits for its turn has none yet. */
  task?: Task;
};
/** What is on its way in one store, of all routines. */
export type Runs = Set<Run>;

type Ending = [error?: unknown, answer?: unknown];

/** Numbers the beginnings and ends of requests. */
let moment = 0;

function* end(runs: Runs, run: Run, ...ending: Ending): Steps<void> {
  runs.delete(run);
  const isRunning = (type: string) => [...runs].some((other) => other.routine.request.type === type);
  const { type } = run.routine.request;
  const { asked: payloads, beganAt } = run;
  const endedAt = ++moment;
  const oldest = Math.min(endedAt, ...[...runs].map((other) => other.beganAt));
  yield put(requestEnded({ type, payloads, error: ending[0], isRunning, beganAt, endedAt, oldest }));
  report(run.asked, ...ending);
}

/** Tells callers how their request ended. A fault in what a screen makes of that is not the routine's. */
const report = (asked: unknown[], error?: unknown, answer?: unknown) => {
  for (const payload of asked)
    try {
      (payload as Callback<unknown> | undefined)?.callback?.(error, answer);
    } catch (fault) {
      crashReporting.recordError(fault);
    }
};

const withoutCallback = ({ callback, ...request }: Callback) => request;
const isSame = (one: unknown, other: unknown) =>
  isEqual(withoutCallback(Object(one)), withoutCallback(Object(other)));

function* perform(client: ApolloClient, runs: Runs, run: Run): Steps<void> {
  const { routine: does, payload, key } = run;
  run.beganAt = ++moment;
  let ending: Ending;
  try {
    ending = [undefined, yield* does.work(client, payload)];
  } catch (cause) {
    ending = [cause];
    if (cause !== signedOut) crashReporting.recordError(cause);
    if (does.failure) yield put(does.failure(payload, cause));
  }
  yield* end(runs, run, ...ending);
  const next = [...runs].find((other) => other.routine === does && other.key === key && !other.task);
  if (next) next.task = yield spawn(perform, client, runs, next);
}

/**
 * Starts a run for each request. The policy says what happens to a request while another one with the same key
 * is still running: "latest" takes over from it, "each" runs beside it, "first" is refused, "turns" waits for its
 * turn (equal ones behind each other wait together). Signing out ends all runs: a late answer would write data of the
 * former user into the emptied state.
 */
const watch = (policy: 'latest' | 'each' | 'first' | 'turns') =>
  function* (client: ApolloClient, does: Routine, signOut: string, runs: Runs = new Set()): Steps<void> {
    while (true) {
      const { type, payload } = yield take([does.request.type, signOut]);
      const own = [...runs].filter((run) => run.routine === does);

      if (type === signOut && does.request.type !== signOut) {
        for (const run of own) {
          if (run.task) yield cancel(run.task);
          yield* end(runs, run, signedOut);
        }
        continue;
      }

      const run: Run = {
        routine: does,
        key: does.key(payload),
        payload,
        asked: [payload],
        beganAt: ++moment,
      };
      const former = own.filter((other) => other.key === run.key);
      if (former[0] && policy === 'first') {
        yield* end(runs, run, refused);
        continue;
      }
      if (former[0] && policy === 'latest') {
        // Whoever asked before hears of the newer answer: being overtaken is no failure.
        run.asked.unshift(...former[0].asked);
        runs.delete(former[0]);
        yield cancel(former[0].task!);
      }
      const last = former.at(-1);
      if (policy === 'turns' && last && !last.task && isSame(last.payload, payload)) {
        last.asked.push(payload);
        continue;
      }
      runs.add(run);
      // Not `fork`: an error that escapes one run would end all routines of the app.
      if (!former[0] || policy !== 'turns') run.task = yield spawn(perform, client, runs, run);
    }
  };

/** Reads: the newest request of a key wins, and those that it overtakes end with it. */
export const takeLatestByKey = watch('latest');

/** Writes: every request runs to its end, whatever request comes after it. */
export const takeEach = watch('each');

/** While one of a key runs, a further request is refused. */
export const takeFirst = watch('first');

/** One of a key at a time, in the order in which they were asked for: a refresh comes after what is on its way. */
export const takeTurns = watch('turns');
