import { createAction, type ActionReducerMapBuilder } from '@reduxjs/toolkit';

type Name<State> = { [Key in keyof State]: State[Key] extends boolean ? Key : never }[keyof State];
type Request = { type: string };

type Ended = {
  type: string;
  /** The payloads of all requests that ended together. */
  payloads: unknown[];
  /** Missing after success. */
  error?: unknown;
  /** Whether requests of a kind are on their way at that moment. */
  isRunning: (type: string) => boolean;
  /** Beginnings and ends of requests are numbered as they come: an answer may be as old as its request's beginning. */
  beganAt: number;
  endedAt: number;
  /** When the oldest request began that is still on its way, or this end if there is none. */
  oldest: number;
};
/** Put by the routines after each request, however it ended. */
export const requestEnded = createAction<Ended>('State/requestEnded');

/**
 * Each flag is up while a request of that kind is on its way, or one of several kinds. Add them after a
 * slice's cases.
 */
export const addLoadingFlags = <State extends object>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  flags: { [Key in Name<State>]?: Request | Request[] },
) => {
  for (const [name, given] of Object.entries(flags) as [keyof State, Request | Request[]][]) {
    const types = [given].flat().map(({ type }) => type);
    const set = (state: unknown, isUp: boolean) => {
      (state as State)[name] = isUp as State[keyof State];
    };
    builder
      .addMatcher(
        ({ type }) => types.includes(type),
        (state) => set(state, true),
      )
      .addMatcher(
        (action) => requestEnded.match(action) && types.includes(action.payload.type),
        (state, { payload }: ReturnType<typeof requestEnded>) => set(state, types.some(payload.isRunning)),
      );
  }
};
