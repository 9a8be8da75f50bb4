import { useCallback, useEffect, useRef, type Ref } from 'react';
import type { TextInput } from 'react-native';

import type { Selection } from '@/Components/mentionKit';
import { IS_ANDROID } from '@/Constants/platform';
import { mergeRefs } from '@/Utils/layout';

/** Milliseconds until the new text is in the field. */
const DELAY = 50;

/**
 * Android moves the cursor before it changes the text, and then leaves it at the end: it is moved once more.
 * Gives the reference for the text field.
 */
export const useLateCaret = (placed: Selection | undefined, inputRef?: Ref<TextInput>) => {
  const field = useRef<TextInput>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    // The field tells of the wrong place meanwhile, which takes `placed` away: the timer goes on.
    if (!IS_ANDROID || !placed) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => field.current?.setSelection(placed.start, placed.end), DELAY);
  }, [placed]);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback((view: TextInput | null) => mergeRefs(field, inputRef)?.(view), [inputRef]);
};
