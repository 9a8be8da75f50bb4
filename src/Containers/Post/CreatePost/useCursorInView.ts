import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { fitAboveKeyboard, useMentionEntry } from '@/Components/MentionInput';
import { lineOfCursor } from '@/Components/MentionInput/lineOfCursor';
import type { TextLine } from '@/Device/textLines/types';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useKeyboard, useKeyboardHideEffect } from '@/HOOK/useKeyboard';
import { Metrics } from '@/Themes';

import { findLine } from '@/Components/InputContent/metrics';

const GAP = 8;

type Lines = { nativeEvent: { lines: TextLine[] } };
type Selected = { nativeEvent: { selection: { end: number } } };

/** Scrolls with the cursor, and puts the list of people and places under its line. */
export const useCursorInView = (isLong: boolean) => {
  const [keyboardHeight] = useKeyboard();
  const scrollViewRef = useRef<ScrollView>(null);
  const data = useDataToRef({ isLong, keyboardHeight });
  const page = useRef({
    lines: [] as readonly TextLine[],
    cursor: 0,
    offset: 0,
    height: 0,
    box: { y: 0, height: 0 },
    isFocused: false,
  });

  const getLine = (lineTop: number) => {
    const { lines, box } = page.current;
    return findLine(lineTop, lines, box, data.current.isLong);
  };
  const scrollTo = (y: number, animated: boolean) => scrollViewRef.current?.scrollTo({ y, animated });

  const entry = useMentionEntry({
    findPlace(lineTop) {
      const { offset } = page.current;
      const top = Metrics.headerHeight + getLine(lineTop).bottom + GAP - offset;
      const { place, overflow } = fitAboveKeyboard(top, data.current.keyboardHeight);
      if (overflow > 0) scrollTo(offset + overflow, false);
      return place;
    },
  });

  const { onHideSuggest } = entry.inputProps;
  // Whoever comes back from choosing pictures sees them, not the list.
  useFocusEffect(useCallback(() => onHideSuggest, [onHideSuggest]));
  // Android's "back" closes the keyboard alone: the list would stay over a page that cannot be scrolled.
  useKeyboardHideEffect(onHideSuggest);

  const handlers = useHandlers({
    showCursor() {
      const { lines, cursor, offset, height, isFocused } = page.current;
      if (!isFocused || !height) return;
      const { top, bottom } = getLine(lineOfCursor(lines, cursor));
      if (top < offset) scrollTo(Math.max(0, top - GAP), true);
      else if (bottom + GAP > offset + height) scrollTo(bottom + GAP - height, true);
    },
    ON_TEXT_LAYOUT(event: Lines) {
      page.current.lines = event.nativeEvent.lines;
      entry.onTextLayout(event);
      handlers.showCursor();
    },
    ON_BOX_LAYOUT({ nativeEvent }: LayoutChangeEvent) {
      page.current.box = nativeEvent.layout;
    },
    ON_SELECT_CHANGE({ nativeEvent }: Selected) {
      page.current.cursor = nativeEvent.selection.end;
      page.current.isFocused = true;
    },
    ON_SCREEN_LAYOUT({ nativeEvent }: LayoutChangeEvent) {
      page.current.height = nativeEvent.layout.height;
      handlers.showCursor();
    },
    ON_SCREEN_SCROLL({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      page.current.offset = nativeEvent.contentOffset.y;
    },
  });

  return {
    isKeyboardOpen: keyboardHeight > 0,
    suggestion: entry.suggestion,
    /** For the `ScrollView`. */
    pageProps: {
      ref: scrollViewRef,
      keyboardShouldPersistTaps: 'handled' as const,
      scrollEnabled: !entry.suggestion,
      scrollEventThrottle: 16,
      onScroll: handlers.ON_SCREEN_SCROLL,
      onLayout: handlers.ON_SCREEN_LAYOUT,
    },
    /** For the `InputContent`. */
    textProps: {
      ...entry.inputProps,
      isShowInputLongText: isLong,
      isListShown: !!entry.suggestion,
      onSelectionChange: handlers.ON_SELECT_CHANGE,
      onBoxLayout: handlers.ON_BOX_LAYOUT,
      onTextLayout: handlers.ON_TEXT_LAYOUT,
    },
  };
};
