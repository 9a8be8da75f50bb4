import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';

import { useDataToRef } from './useDataToRef';

const noRows: readonly never[] = [];

/**
 * For a list of the store that several open screens take in turns. `isOwn` tells whether it holds the rows of
 * this one: otherwise the screen keeps what it showed, and needs them again when the user comes back to it.
 * `clear` empties the list when the screen closes, unless another one has taken it over.
 */
export const useSharedRows = <Row>(rows: readonly Row[], isOwn: boolean, clear?: () => void) => {
  const isFocused = useIsFocused();
  const [kept, setKept] = useState<readonly Row[]>(isOwn ? rows : noRows);
  if (isOwn && kept !== rows) setKept(rows);

  const latest = useDataToRef({ isOwn, clear });
  useLayoutEffect(
    () => () => {
      if (latest.current.isOwn) latest.current.clear?.();
    },
    [latest],
  );
  return { rows: isOwn ? rows : kept, isNeeded: isOwn || isFocused };
};
