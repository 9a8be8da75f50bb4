import { createContext, use, useCallback } from 'react';
import type { View } from 'react-native';

/** What the form around a field shows as wrong, wherever it stands. */
export const FormMessages = createContext<Set<View> | undefined>(undefined);

/** For the view that says what is wrong with a field: the form brings it before the user's eyes. */
export const useFormMessage = () => {
  const messages = use(FormMessages);
  return useCallback(
    (view: View | null) => {
      if (!view) return;
      messages?.add(view);
      return () => void messages?.delete(view);
    },
    [messages],
  );
};
