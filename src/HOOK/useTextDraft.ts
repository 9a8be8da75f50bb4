import { useCallback } from 'react';

import { TextDraftActions, TextDraftSelectors } from '@/State/TextDraft';

import { useAppDispatch, useAppSelector } from './useAppStore';

/**
 * A text that outlives its dialog, its screen and the app until it is sent. `key` names what it speaks of, `start`
 * is what stands there before anything is typed. `keepText()` forgets it, for "Cancel" and after sending.
 */
export const useTextDraft = (key: string, start = '') => {
  const dispatch = useAppDispatch();
  const text = useAppSelector(TextDraftSelectors.selectText(key)) ?? start;
  const keepText = useCallback(
    (typed?: string) =>
      void dispatch(TextDraftActions.keepText({ key, text: typed === start ? undefined : typed })),
    [dispatch, key, start],
  );
  return { text, keepText };
};
