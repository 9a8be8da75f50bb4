import { useEffect, useState } from 'react';

import { lifecycle } from '@/Device/lifecycle';

import { startEffects } from './store';

/** Starts what talks to the server when the first screen is drawn. Without it the app is of no use. */
export function useEffectsStart() {
  const [failure, setFailure] = useState<Error>();
  useEffect(() => lifecycle.afterInteractions(() => void startEffects().catch(setFailure)), []);
  if (failure) throw failure;
}
