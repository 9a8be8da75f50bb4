import { useLayoutEffect, useRef, type RefObject } from 'react';

import { getCurrentUserId } from '@/Utils/currentUser';

import { useAskingUser } from './useAskingUser';

type Rows = {
  isEmpty: boolean;
  isLoading?: boolean;
  /** What the rows have come with: those of another request, or of none, were not taken away. */
  request?: RefObject<unknown>;
};

/** Calls `goOn` when the user has taken away all rows that were there: the service may have more. */
export const useEmptied = ({ isEmpty, isLoading = false, request }: Rows, goOn: () => void) => {
  const userId = useAskingUser();
  const filled = useRef<{ by: unknown }>(undefined);
  useLayoutEffect(() => {
    const by = request?.current;
    const isEmptied = isEmpty && !isLoading && !!filled.current && filled.current.by === by;
    filled.current = isEmpty || isLoading ? undefined : { by };
    // A log-out empties lists too.
    if (isEmptied && getCurrentUserId() === userId) goOn();
    // oxlint-disable-next-line react/exhaustive-deps -- only at that moment
  }, [isEmpty, isLoading]);
};
