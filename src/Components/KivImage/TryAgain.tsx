import { useEffect, useRef } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHasInternet } from '@/HOOK/useHasInternet';

type Props = { tries: number; onTry: () => void };

/** Often a single picture is lost while the line looks fine. */
const PAUSES = [2000, 15_000];

/**
 * Stands beside a picture that could not be loaded: it is tried again after a pause, twice, and whenever a lost
 * line is back.
 */
export function TryAgain({ tries, onTry }: Props) {
  const latest = useDataToRef(onTry);
  const isLost = useHasInternet() === false;
  const wasLost = useRef(isLost);

  useEffect(() => {
    if (wasLost.current && !isLost) latest.current();
    wasLost.current = isLost;
  }, [isLost, latest]);
  useEffect(() => {
    if (tries >= PAUSES.length) return;
    const timer = setTimeout(() => latest.current(), PAUSES[tries]);
    return () => clearTimeout(timer);
  }, [tries, latest]);
  return null;
}
