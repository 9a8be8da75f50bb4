/*
 * Turns the stored text with its markup into the plain text and parts that the field shows, and
 * turns edits of that plain text back into stored text for `onChange`. The owner keeps the value;
 * focus and selection live here. From parts, selection and part types come the keywords, which are
 * reported to the owner through `useSuggestCalls` and returned for the lists that are drawn here.
 */
import { useMemo, useState } from 'react';
import type { TextInputProps } from 'react-native';

import {
  generateValueFromPartsAndChangedText,
  generateValueWithAddedSuggestion,
  getMentionPartSuggestionKeywords,
  parseValue,
  type PartType,
  type Suggestion,
} from '@/Components/mentionKit';
import { endDoublePress } from '@/HOOK/useMeantPress';

import type { MentionInputProps } from './types';
import { useCaret } from './useCaret';
import { useSuggestCalls } from './useSuggestCalls';

type Event<Name extends 'onFocus' | 'onBlur' | 'onSelectionChange'> = Parameters<
  NonNullable<TextInputProps[Name]>
>[0];

/**
 * One shared array, because a new `[]` in each render would make the memos below parse the text
 * again.
 */
const NO_TYPES: readonly PartType[] = [];

export const useMentionInputLogic = (props: MentionInputProps) => {
  const { value, partTypes = NO_TYPES, onChange } = props;
  const [isFocused, setIsFocused] = useState(false);
  const { plainText, parts } = useMemo(() => parseValue(value, partTypes), [value, partTypes]);
  const { selection, placed, noteSelection, noteTyping } = useCaret(value, plainText.length);
  const keywords = useMemo(
    () => getMentionPartSuggestionKeywords(parts, plainText, selection, partTypes),
    [parts, plainText, selection, partTypes],
  );
  const choose = (partType: PartType, suggestion: Suggestion, kind: string) => {
    // The caret is not told of this change on purpose: `useCaret` then meets a value it does not
    // know and places the cursor behind the mention.
    const changed = generateValueWithAddedSuggestion(parts, partType, plainText, selection, suggestion, kind);
    if (changed) onChange(changed);
  };
  useSuggestCalls(keywords, partTypes, { ...props, cursor: selection.end, choose });

  return {
    isFocused,
    partTypes,
    plainText,
    parts,
    placed,
    keywords,
    handlers: {
      ON_CHANGE_TEXT: (text: string) => {
        endDoublePress();
        const changed = generateValueFromPartsAndChangedText(parts, plainText, text, selection);
        // Must come before `onChange`. If the new value arrived unannounced, `useCaret` would take
        // it for a change by the owner and move the cursor while somebody types.
        noteTyping(changed, text.length);
        onChange(changed);
      },
      ON_SELECTION_CHANGE: (event: Event<'onSelectionChange'>) => {
        noteSelection(event.nativeEvent.selection);
        props.onSelectionChange?.(event);
      },
      ON_FOCUS: (event: Event<'onFocus'>) => {
        setIsFocused(true);
        props.onFocus?.(event);
      },
      ON_BLUR: (event: Event<'onBlur'>) => {
        setIsFocused(false);
        props.onBlur?.(event);
      },
      ON_CHOOSE: choose,
    },
  };
};
