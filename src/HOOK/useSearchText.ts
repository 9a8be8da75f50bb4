import { useState } from 'react';

import { useDebounced } from './useDebounced';

/** What a list is searched for: the typed text without the blanks around it, once the user pauses. */
export const useSearchText = (pauseMs = 500) => {
  const [text, setText] = useState('');
  const ON_CHANGE_TEXT = useDebounced((typed: string) => setText(typed.trim()), pauseMs);
  return [text, ON_CHANGE_TEXT] as const;
};
