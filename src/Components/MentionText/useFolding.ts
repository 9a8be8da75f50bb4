import { useState } from 'react';

type Options = { content?: string | null; limit: number; onTooLong?: () => void };

/** Folds a text that turns out longer than the limit, until it is expanded. Another text begins anew. */
export const useFolding = ({ content, limit, onTooLong }: Options) => {
  const [state, setState] = useState({ content, isExpanded: false, isFoldNeeded: false });
  const isSame = state.content === content;
  const isExpanded = isSame && state.isExpanded;
  const isFoldNeeded = isSame && state.isFoldNeeded;
  const isFolded = isFoldNeeded && !isExpanded;

  const noteFold = (isNeeded: boolean) => {
    if (isNeeded !== isFoldNeeded) setState({ content, isExpanded, isFoldNeeded: isNeeded });
  };
  const judgeLines = (count: number) => {
    if (count > limit) {
      onTooLong?.();
      noteFold(true);
    } else if (count < limit) noteFold(false);
  };
  // One line more than the limit tells that a text is too long, without showing all of it first.
  const shownLines = isFolded ? limit : limit + 1;

  return {
    isFolded,
    isFoldNeeded,
    numberOfLines: isExpanded ? undefined : shownLines,
    /** Nothing depends on the lines of an unfolded text. */
    judgeLines: isExpanded ? undefined : judgeLines,
    toggle: () => setState({ content, isExpanded: isFolded, isFoldNeeded }),
  };
};
