import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { lifecycle } from '@/Device/lifecycle';

/** Lets the system's "back" close this screen in its own way; `close` stays the same between renders. */
export const useSystemBack = (close: () => void) =>
  useFocusEffect(
    useCallback(
      () =>
        lifecycle.onBack(() => {
          close();
          return true;
        }),
      [close],
    ),
  );
