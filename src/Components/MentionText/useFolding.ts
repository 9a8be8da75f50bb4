import { useState } from 'react';

import type { TextLine } from '@/Device/textLines/types';

type Options = { limit: number; onTooLong?: () => void };

/** Folds a text that turns out longer than the limit, until it is expanded. */
export const useFolding = ({ limit, onTooLong }: Options) => {
  const [isExpanded, setIsExpanded] = useState(false);
  const [isFoldNeeded, setIsFoldNeeded] = useState(false);
  const isFolded = isFoldNeeded && !isExpanded;

  const judgeLines = ({ length }: TextLine[]) => {
    if (length > limit) {
      onTooLong?.();
      setIsFoldNeeded(true);
    } else if (length < limit) setIsFoldNeeded(false);
  };
  // One line more than the limit tells that a text is too long, without showing all of it first.
  const shownLines = isFolded ? limit : limit + 1;

  return {
    isFolded,
    isFoldNeeded,
    numberOfLines: isExpanded ? undefined : shownLines,
    /** Nothing depends on the lines of an unfolded text. */
    judgeLines: isExpanded ? undefined : judgeLines,
    toggle: () => setIsExpanded(isFolded),
  };
};
