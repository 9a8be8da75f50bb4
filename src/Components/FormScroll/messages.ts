import { createContext, use, useCallback, useRef } from 'react';
import type { View } from 'react-native';

/** All views inside a form that show an error now. */
export const FormMessages = createContext<Set<View> | undefined>(undefined);

/** For the view that says what is wrong with a field: the form brings it before the user's eyes. */
export const useFormMessage = () => {
  const messages = use(FormMessages);
  const noted = useRef<View>(null);
  // In a browser a view that goes hands over null, and calls no function that this would return.
  return useCallback(
    (view: View | null) => {
      if (noted.current) messages?.delete(noted.current);
      noted.current = view;
      if (view) messages?.add(view);
    },
    [messages],
  );
};
