import type { ActionReducerMapBuilder, PayloadActionCreator } from '@reduxjs/toolkit';

import { requestEnded } from './loadingFlags';

type Change<Value> = {
  /** Requests that the server has not answered yet. */
  waiting: number;
  confirmed?: Value;
  shown?: Value;
  /** When the last of them ended. What was asked for before may tell how it was until then. */
  endedAt?: number;
};
/**
 * The user's own changes, by what they change, until every answer that may not know of them is there. Members named
 * `early…` are never read from the storage.
 */
export type EarlyChanges<Value = unknown> = Record<string, Change<Value>>;

type Builder<State> = Pick<ActionReducerMapBuilder<State>, 'addMatcher'>;

export type OwnChange<State, Payload, Target, Value> = {
  open: (state: State) => EarlyChanges<Value>;
  /** The new values, by what they change. */
  values: (payload: Payload) => Record<string, Value>;
  /** The record that shows it, while there is one. */
  find: (state: State, key: string) => Target | undefined;
  read: (target: Target, key: string) => Value;
  /** `former` is the value shown before, also where an answer that came meanwhile has laid another over it. */
  show: (target: Target, value: Value, key: string, former: Value) => void;
};
export type EarlyChange<State, Payload, Target, Value> = OwnChange<State, Payload, Target, Value> & {
  /** What the server holds once it has taken a change, where that depends on what it held before. */
  confirm?: (value: Value, held: Value | undefined) => Value;
};

/**
 * An answer to what was asked for before the user's last change may bring back what was there until then: the change
 * stays in sight. Whoever asked later knows better.
 */
const keepInSight = <State extends object, Payload, Target extends object, Value>(
  builder: Builder<State>,
  { open, find, read, show }: OwnChange<State, Payload, Target, Value>,
) =>
  builder.addMatcher(
    requestEnded.match,
    (draft, { payload: { beganAt, endedAt, oldest } }: ReturnType<typeof requestEnded>) => {
      const state = draft as State;
      const changes = open(state);
      for (const [key, change] of Object.entries(changes)) {
        if (!change.waiting) change.endedAt ??= endedAt;
        const target = find(state, key);
        const value = target && read(target, key);
        if (target && 'shown' in change && value !== change.shown) {
          const shown = change.shown as Value;
          if (beganAt < (change.endedAt ?? Infinity)) show(target, shown, key, shown);
          else change.confirmed = change.shown = value;
        }
        if (change.endedAt !== undefined && change.endedAt <= oldest) delete changes[key];
      }
    },
  );

/**
 * Shows a change at once. When the last request about the same thing has ended, the screen shows what the
 * server has confirmed last, whatever was pressed or read meanwhile. Let the routine send such requests
 * `inTurn`. Add it after a slice's cases.
 */
export const addEarlyChange = <State extends object, Payload, Target extends object, Value>(
  builder: Builder<State>,
  request: PayloadActionCreator<Payload>,
  own: EarlyChange<State, Payload, Target, Value>,
) => {
  const { open, values, find, read, show, confirm = (value) => value } = own;
  builder
    .addMatcher(request.match, (draft, { payload }) => {
      const state = draft as State;
      for (const [key, value] of Object.entries(values(payload))) {
        const change = (open(state)[key] ??= { waiting: 0 });
        const target = find(state, key);
        if (target && (!change.waiting || !('confirmed' in change)))
          change.confirmed = change.shown = read(target, key);
        change.waiting += 1;
        delete change.endedAt;
        if (!target) continue;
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
            if (change.waiting > 0 || !('confirmed' in change)) continue;
            const target = find(state, key);
            if (target) show(target, change.confirmed as Value, key, change.shown as Value);
            change.shown = change.confirmed;
          }
      },
    );
  keepInSight(builder, own);
};

/** Shows a change once the server has made it: `success` is what its routine puts last. */
export const addConfirmedChange = <State extends object, Payload, Target extends object, Value>(
  builder: Builder<State>,
  success: PayloadActionCreator<Payload>,
  own: OwnChange<State, Payload, Target, Value>,
) => {
  const { open, values, find, read, show } = own;
  builder.addMatcher(success.match, (draft, { payload }) => {
    const state = draft as State;
    for (const [key, value] of Object.entries(values(payload))) {
      const target = find(state, key);
      if (target) show(target, value, key, read(target, key));
      const waiting = open(state)[key]?.waiting ?? 0;
      open(state)[key] = { waiting, confirmed: value, shown: value };
    }
  });
  keepInSight(builder, own);
};
