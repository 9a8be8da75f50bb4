import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

const noRows: readonly never[] = [];

/**
 * For a list of the store that several open screens take in turns. `isOwn` tells whether it holds the rows of
 * this one: otherwise the screen keeps what it showed, and needs them again when the user comes back to it.
 */
export const useSharedRows = <Row>(rows: readonly Row[], isOwn: boolean) => {
  const isFocused = useIsFocused();
  const [kept, setKept] = useState<readonly Row[]>(isOwn ? rows : noRows);
  if (isOwn && kept !== rows) setKept(rows);
  return { rows: isOwn ? rows : kept, isNeeded: isOwn || isFocused };
};
