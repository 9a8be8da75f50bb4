import { useEffect } from 'react';

import { library } from '@/Device/library';
import { useDebounced } from '@/HOOK/useDebounced';

/** Calls once the phone's photo library has come to rest: its changes come in bursts. */
export const useLibraryChanges = (refresh: () => void) => {
  const refreshSoon = useDebounced(refresh, 500);
  useEffect(() => library.onChange(() => refreshSoon()), [refreshSoon]);
  return refreshSoon;
};
