import { useState } from 'react';

import { useMergingState } from './useMergingState';

type Callback = (error?: unknown) => void;

/**
 * Runs an operation once for each target at a time. Who asks for the same one meanwhile hears how it ends, and
 * other targets go on beside it: a list uses its rows for one after another.
 */
export const useOncePerTarget = () => {
  const [{ isBusy }, setState] = useMergingState({ isBusy: false });
  const [run] = useState(() => {
    const running = new Map<string, (Callback | undefined)[]>();
    return (target: unknown, callback: Callback | undefined, start: (end: Callback) => void) => {
      const key = JSON.stringify(target);
      const asked = running.get(key);
      if (asked) {
        asked.push(callback);
        return;
      }
      const callers = [callback];
      running.set(key, callers);
      setState({ isBusy: true });
      start((error) => {
        running.delete(key);
        setState({ isBusy: running.size > 0 });
        for (const caller of callers) caller?.(error);
      });
    };
  });
  return { isBusy, run };
};
