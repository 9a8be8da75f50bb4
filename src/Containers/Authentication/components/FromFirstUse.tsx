import { useState, type ReactNode } from 'react';

type Props = { isUsed: boolean; children: ReactNode };

/** Leaves out a rarely used notice until it is needed, and keeps it from then on. */
export function FromFirstUse({ isUsed, children }: Props) {
  const [wasUsed, setWasUsed] = useState(isUsed);
  if (isUsed && !wasUsed) setWasUsed(true);
  return wasUsed ? children : null;
}
