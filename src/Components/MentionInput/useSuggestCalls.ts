/*
 * Finds the part type whose keyword is being typed and calls the owner from an effect when type or
 * keyword changes.
 */
import { useEffect, useRef } from 'react';

import type { PartType, Suggestion } from '@/Components/mentionKit';

import type { MentionInputProps } from './types';

type Calls = Pick<MentionInputProps, 'onShowSuggest' | 'onHideSuggest'> & {
  cursor: number;
  choose: (partType: PartType, suggestion: Suggestion, kind: string) => void;
};

/** Tells the owner of a suggestion list when a keyword comes, changes or goes. */
export const useSuggestCalls = (
  keywords: Record<string, string | undefined>,
  partTypes: readonly PartType[],
  calls: Calls,
) => {
  const partType = partTypes.find(({ trigger }) => keywords[trigger] !== undefined);
  const type = partType?.type;
  const keyword = partType && keywords[partType.trigger];
  const lastType = useRef(type);
  const latest = useRef(calls);
  // Stands before the effect that reads `latest`, since effects run in their order: the calls are
  // then those of the current render.
  useEffect(() => {
    latest.current = calls;
  });

  useEffect(() => {
    const { onShowSuggest, onHideSuggest, cursor } = latest.current;
    // Between two types `onShowSuggest` alone is called, so the list stays. `lastType` begins with
    // the first type, so mounting without a keyword hides nothing.
    const hasChangedType = type !== lastType.current;
    lastType.current = type;
    if (partType && type && keyword !== undefined) {
      // Goes through `latest`, so a choice made later works on the current text and selection.
      const choose = (suggestion: Suggestion, kind: string) =>
        latest.current.choose(partType, suggestion, kind);
      onShowSuggest?.(type, { keyword, cursor, choose });
    } else if (hasChangedType) onHideSuggest?.();
    // oxlint-disable-next-line react/exhaustive-deps -- the part type is known by its type
  }, [type, keyword]);
};
