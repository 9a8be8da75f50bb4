/*
 * Runs a search field together with a panel of former searches. Changes by typing, resetting or
 * choosing a former search all pass through `ON_CHANGE_TEXT`, which updates the state and tells
 * the owner. `useRecentSearch` gets the typed word and the focus events and says whether the panel
 * is due. The owner can also steer the field through `ref`.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { BlurEvent, FocusEvent, LayoutChangeEvent, TextInput } from 'react-native';

import { RECENT_SEARCH_TYPE } from '@/Config/recentSearches';
import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { useRecentSearch } from '@/HOOK/useRecentSearch';
import type { RecentSearchEntry } from '@/State/RecentSearch';
import { Size } from '@/Themes';

import type { KivInputSearchProps } from './types';

export const useKivInputSearchLogic = (props: KivInputSearchProps) => {
  const { recentSearchType, value, defaultValue = '', ref } = props;
  const [state, setState] = useMergingState({
    text: defaultValue,
    /** Empty until the user changes the text, whatever the field began with: former searches are offered then too. */
    typed: '',
    panelPlace: {},
  });
  // A `value` from the owner wins over the text kept here.
  const text = value ?? state.text;
  // Empty as soon as the text is: if the owner empties `value` after "abc" was typed, the old word
  // no longer filters the former searches.
  const typed = text && state.typed;
  const data = useDataToRef(props);
  const innerRef = useRef<TextInput>(null);
  // The hook needs a type even when the field has none; `showRecentSearch` below keeps the panel
  // away in that case.
  const { visibilityRecent, recentSearchHandlers } = useRecentSearch({
    type: recentSearchType ?? RECENT_SEARCH_TYPE.INIT,
    keySearch: typed,
  });

  const handlers = useHandlers({
    ON_CHANGE_TEXT(changed: string) {
      setState({ text: changed, typed: changed });
      data.current.onChangeText?.(changed);
    },
    ON_RESET_TEXT() {
      // The focus comes back first, so the user can type on at once.
      innerRef.current?.focus();
      handlers.ON_CHANGE_TEXT('');
    },
    ON_FOCUS(event: FocusEvent) {
      data.current.onFocus?.(event);
      recentSearchHandlers.ON_FOCUS();
    },
    ON_BLUR(event: BlurEvent) {
      data.current.onBlur?.(event);
      recentSearchHandlers.ON_BLUR();
    },
    ON_PRESS_RECENT_SEARCH_ITEM(entry: RecentSearchEntry) {
      // The owner hears of the new text before it hears which entry was chosen.
      handlers.ON_CHANGE_TEXT(entry.keyword);
      data.current.onChooseRecentSearch?.(entry);
      recentSearchHandlers.ON_BLUR();
    },
    ON_PRESS_OUT_SIDE_RECENT_SEARCH: () => innerRef.current?.blur(),
    /** The former searches stand beside the row in its parent, and there right below it. */
    ON_LAYOUT({ nativeEvent: { layout } }: LayoutChangeEvent) {
      const { x: left, y, width, height } = layout;
      // A row at y 10 with height 40 puts the panel at 50 plus the small gap.
      setState({ panelPlace: { top: y + height + Size.width5, left, width } });
    },
  });

  useImperativeHandle(ref, () => ({
    focus: () => innerRef.current?.focus(),
    blur: () => innerRef.current?.blur(),
    // Unlike `ON_RESET_TEXT`, this neither calls `onChangeText` nor moves the focus.
    clear: () => setState({ text: '', typed: '' }),
    isFocused: () => !!innerRef.current?.isFocused(),
    saveRecentSearch: recentSearchHandlers.ON_SAVE_RECENT_SEARCH,
  }));

  const showRecentSearch = recentSearchType !== undefined && visibilityRecent;
  useEffect(() => {
    if (!showRecentSearch) return;
    // While the panel shows, going back takes the focus from the field. What `onBack` returns
    // serves as the effect's cleanup.
    return lifecycle.onBack(() => {
      handlers.ON_PRESS_OUT_SIDE_RECENT_SEARCH();
      return true;
    });
  }, [handlers, showRecentSearch]);

  return {
    innerRef,
    handlers,
    text,
    canClear: text !== '' && props.editable !== false,
    panelPlace: state.panelPlace,
    showRecentSearch,
  };
};
