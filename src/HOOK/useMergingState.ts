import { useRef, useState } from 'react';

import { isEqual } from '@/Utils/isEqual';

type Patch<State> = Partial<State> | ((former: State) => Partial<State>);

/**
 * One state record of a component. A patch is merged into the newest state, changes still to be drawn
 * included, and redraws only when it changes something.
 */
export const useMergingState = <State extends object>(initial: State | (() => State)) => {
  const [state, setState] = useState(initial);
  const newest = useRef(state);
  const [merge] = useState(() => (patch: Patch<State>) => {
    const change = typeof patch === 'function' ? patch(newest.current) : patch;
    const keys = Object.keys(change) as (keyof State)[];
    if (keys.every((key) => isEqual(newest.current[key], change[key]))) return;
    newest.current = { ...newest.current, ...change };
    setState(newest.current);
  });
  return [state, merge] as const;
};
