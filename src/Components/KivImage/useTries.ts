import { useState } from 'react';

type State = { address?: string; tries: number; hasFailed: boolean; isMissing: boolean };

const first = (address?: string): State => ({ address, tries: 0, hasFailed: false, isMissing: false });

/** How often the picture of an address was tried again, and whether it is there. */
export const useTries = (address?: string) => {
  const [state, setState] = useState(() => first(address));
  if (state.address !== address) setState(first(address));
  const change = (changes: Partial<State>) => () => setState((last) => ({ ...last, ...changes }));
  return {
    tries: state.tries,
    hasFailed: state.hasFailed,
    /** From the first failure until the picture is there after all. */
    isMissing: state.isMissing,
    noteLoaded: () => state.isMissing && change({ isMissing: false })(),
    noteFailed: change({ hasFailed: true, isMissing: true }),
    tryAgain: change({ hasFailed: false, tries: state.tries + 1 }),
  };
};
