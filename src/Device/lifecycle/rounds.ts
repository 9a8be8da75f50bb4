import type { AppState, Lifecycle } from './types';

type Changed = (state: AppState) => void;

/** Hands the system's changes on in two rounds: the second one finds what the first has done. */
export const inTwoRounds = (listen: (tell: Changed) => void): Pick<Lifecycle, 'onState' | 'afterState'> => {
  const rounds = [new Set<{ changed: Changed }>(), new Set<{ changed: Changed }>()] as const;
  let isListening = false;
  const add = (round: (typeof rounds)[number]) => (changed: Changed) => {
    if (!isListening)
      listen((state) => rounds.flatMap((all) => [...all]).forEach((one) => one.changed(state)));
    isListening = true;
    const listener = { changed };
    round.add(listener);
    return () => void round.delete(listener);
  };
  return { onState: add(rounds[0]), afterState: add(rounds[1]) };
};
