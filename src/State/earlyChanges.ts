import type { ActionReducerMapBuilder, PayloadActionCreator } from '@reduxjs/toolkit';

import { requestEnded } from './loadingFlags';

/** What the server has not answered yet, by what it changes. Members named `early…` are never read from the storage. */
export type EarlyChanges<Value = unknown> = Record<
  string,
  { waiting: number; confirmed?: Value; shown?: Value }
>;

export type EarlyChange<State, Payload, Target, Value> = {
  open: (state: State) => EarlyChanges<Value>;
  /** The new values, by what they change. */
  values: (payload: Payload) => Record<string, Value>;
  /** The record that shows it, while there is one. */
  find: (state: State, key: string, payload: Payload) => Target | undefined;
  read: (target: Target, key: string) => Value;
  /** What the server holds once it has taken a change, where that depends on what it held before. */
  confirm?: (value: Value, held: Value | undefined) => Value;
  /** `former` is the value shown before, also where an answer that came meanwhile has laid another over it. */
  show: (target: Target, value: Value, key: string, former: Value) => void;
};

/**
 * Shows a change at once. When the last request about the same thing has ended, the screen shows what the
 * server has confirmed last, whatever was pressed or read meanwhile. Let the routine send such requests
 * `inTurn`. Add it after a slice's cases.
 */
export const addEarlyChange = <State extends object, Payload, Target extends object, Value>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  request: PayloadActionCreator<Payload>,
  { open, values, find, read, show, confirm = (value) => value }: EarlyChange<State, Payload, Target, Value>,
) =>
  builder
    .addMatcher(request.match, (draft, { payload }) => {
      const state = draft as State;
      for (const [key, value] of Object.entries(values(payload))) {
        const change = (open(state)[key] ??= { waiting: 0 });
        change.waiting += 1;
        const target = find(state, key, payload);
        if (!target) continue;
        if (!('confirmed' in change)) change.confirmed = change.shown = read(target, key);
        show(target, value, key, change.shown as Value);
        change.shown = value;
      }
    })
    .addMatcher(
      (action) => requestEnded.match(action) && action.payload.type === request.type,
      (draft, { payload: { payloads, error } }: ReturnType<typeof requestEnded>) => {
        const state = draft as State;
        const changes = open(state);
        for (const payload of payloads as Payload[])
          for (const [key, value] of Object.entries(values(payload))) {
            const change = changes[key];
            // Signing out has dropped it.
            if (!change) continue;
            if (!error) change.confirmed = confirm(value, change.confirmed);
            change.waiting -= 1;
            if (change.waiting > 0) continue;
            delete changes[key];
            const target = find(state, key, payload);
            if (target && 'confirmed' in change)
              show(target, change.confirmed as Value, key, change.shown as Value);
          }
      },
    );
