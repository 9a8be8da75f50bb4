import { useState } from 'react';

import type { Selection } from '@/Components/mentionKit';

type State = {
  value: string;
  /** Length of the shown text. */
  length: number;
  selection: Selection;
  /** Where the cursor has to go. */
  placed?: Selection;
};

const at = (offset: number): Selection => ({ start: offset, end: offset });

/** What was put into the text, or taken out of it, stands before the cursor: what follows it stays. */
const follow = ({ length, selection }: State, value: string, newLength: number): State => {
  const cursor = at(Math.max(0, newLength - Math.max(0, length - selection.end)));
  return { value, length: newLength, selection: cursor, placed: cursor };
};

/**
 * The selection of a text that its owner changes too, by adding a mention for instance. Phones and browsers
 * then leave the cursor in different places.
 */
export const useCaret = (value: string, length: number) => {
  const [state, setState] = useState<State>({ value, length, selection: at(0) });
  if (state.value !== value) setState(follow(state, value, length));
  return {
    selection: state.selection,
    placed: state.placed,
    noteSelection: (selection: Selection) =>
      setState((before) => ({ ...before, selection, placed: undefined })),
    /** To be called before the owner hears of a typed text. */
    noteTyping: (typed: string, typedLength: number) =>
      setState((before) => ({ ...before, value: typed, length: typedLength, placed: undefined })),
  };
};
