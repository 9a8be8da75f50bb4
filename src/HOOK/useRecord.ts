import { useEffect, useRef } from 'react';

import { checkIsClosed } from '@/Utils/tellFailure';

import { useAskingUser } from './useAskingUser';
import { useDataToRef } from './useDataToRef';
import { useHandlers } from './useHandlers';
import { useMergingState } from './useMergingState';
import { usePagesLine } from './usePagesLine';

/** Asks for the record; `callback` is to be called in every case, an error first. */
type Ask = (callback: (error?: unknown) => void) => void;

/**
 * Loads the one record that a page shows, at first and for each other `id` or user. What it returns goes to `RecordPlace`,
 * which stands there while the page has nothing to show.
 */
export const useRecord = (id: string | number | undefined, ask: Ask) => {
  const [state, setState] = useMergingState({ isLoading: true, hasFailed: false, isGone: false });
  const latest = useDataToRef(ask);
  const userId = useAskingUser();
  const newest = useRef<object>(undefined);
  const { ON_RETRY } = useHandlers({
    ON_RETRY() {
      const own = {};
      newest.current = own;
      setState({ isLoading: true, hasFailed: false, isGone: false });
      latest.current((error) => {
        if (newest.current !== own) return;
        const isGone = checkIsClosed(error);
        setState({ isLoading: false, isGone, hasFailed: !!error && !isGone });
      });
    },
  });
  useEffect(() => {
    ON_RETRY();
    return () => {
      newest.current = undefined;
    };
  }, [id, userId, ON_RETRY]);
  const isOffline = usePagesLine(state.hasFailed, ON_RETRY);
  return { ...state, isOffline, ON_RETRY };
};
export type LoadedRecord = ReturnType<typeof useRecord>;
