import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

type Name<State> = { [Key in keyof State]: State[Key] extends boolean ? Key : never }[keyof State];
type Actions = [request: { type: string }, ...ends: { type: string }[]];

/** Each flag is up from its request until one of the actions that end it. Add them after a slice's cases. */
export const addLoadingFlags = <State extends object>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  flags: { [Key in Name<State>]?: Actions },
) => {
  for (const [name, actions] of Object.entries(flags) as [keyof State, Actions][])
    builder.addMatcher(
      (action) => actions.some(({ type }) => type === action.type),
      (state, { type }) => {
        (state as State)[name] = (type === actions[0].type) as State[keyof State];
      },
    );
};
