import { useRef, useState } from 'react';

import { useDebounced } from '@/HOOK/useDebounced';

import type { KivInputSearchRef } from './types';

/** Milliseconds without typing until lists that answer quickly are searched: about a pause between two words. */
export const SHORT_PAUSE = 300;

/**
 * What a list is searched for: the typed text without the blanks around it, once the user pauses. The third value
 * is a `ref` for a field that offers former searches: this one is then kept among them.
 */
export const useSearchText = (pauseMs = 500) => {
  const [text, setText] = useState('');
  const field = useRef<KivInputSearchRef>(null);
  const ON_CHANGE_TEXT = useDebounced((typed: string) => {
    const keyword = typed.trim();
    setText(keyword);
    field.current?.saveRecentSearch({ keyword });
  }, pauseMs);
  return [text, ON_CHANGE_TEXT, field] as const;
};
