/*
 * Keeps the state of a field that is typed into or picked from a list: its focus, whether the list
 * is open, and the chosen suggestion. A press goes through `openList`, waits in `afterKeyboard`
 * and reaches `showList`, which measures the field and pushes the list's screen. That screen
 * answers through the two callbacks in its params, and both end in `closeList`. Callbacks read the
 * props from `data.current` when they run, not from the render that made them.
 */
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { LAYOUT_ANIMATION_TYPE } from '@/Constants/press';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useKeepClear } from '@/HOOK/useKeepClear';
import { DOUBLE_PRESS } from '@/HOOK/useMeantPress';
import { useMergingState } from '@/HOOK/useMergingState';
import { t, type TextKey } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { setLayoutAnimation } from '@/Utils/layout';

import { afterKeyboard } from './afterKeyboard';
import { focusOn } from './focusOn';
import type { KivInputProps, Suggestion, SuggestionParams } from './types';

type State = { isFocused: boolean; showSuggestion: boolean; selectedSuggestion?: Suggestion };

/**
 * The first match wins among equal values. An undefined `value` matches a suggestion that has no
 * value.
 */
const findSelected = ({ suggestions, value }: KivInputProps) =>
  suggestions?.find((suggestion) => suggestion.value === value);

export function useKivInputLogic(props: KivInputProps) {
  // The outer view is measured, so the position given to the list covers label, hint and message
  // as well as the row.
  const container = useRef<View>(null);
  const row = useRef<unknown>(null);
  const [state, setState] = useMergingState<State>(() => ({
    isFocused: false,
    showSuggestion: false,
    selectedSuggestion: findSelected(props),
  }));
  useKeepClear(container, state.isFocused);
  const data = useDataToRef({ ...props, selectedSuggestion: state.selectedSuggestion });
  const beganAt = useRef(0);
  // An empty list counts as none here, while `isPicked` below already holds for it.
  const hasSuggestions = !!props.suggestions?.length;

  useEffect(() => {
    beganAt.current = performance.now();
  }, []);
  // The suggestions may also arrive after the value.
  useEffect(() => {
    const { value, selectedSuggestion } = data.current;
    // With value "2" and no list yet nothing is found; when the list arrives `hasSuggestions`
    // turns true and the search runs again. A value that no suggestion has clears the old choice.
    if (hasSuggestions && value !== selectedSuggestion?.value)
      setState({ selectedSuggestion: findSelected(data.current) });
  }, [props.value, hasSuggestions, data, setState]);

  // `change` carries the new choice, if there is one, so that choice and closing land in one
  // update.
  const closeList = (change: Partial<State> = {}) => {
    setState({ ...change, showSuggestion: false });
    focusOn(row.current);
  };

  const showList = () =>
    container.current?.measureInWindow((x, y, widthItem, heightItem) => {
      // The default of `useI18nKey` must agree with the one at the end of the hook, or list and
      // field would treat the same label differently.
      const { suggestions = [], suggestionItemProps, useI18nKey = true, selectedSuggestion } = data.current;
      // Set only once the measuring has answered, so a wait for the keyboard that comes to nothing
      // leaves the field marked as closed.
      setState({ showSuggestion: true });
      const params: SuggestionParams = {
        suggestions,
        suggestionItemProps,
        useI18nKey,
        selectedSuggestion,
        itemPosition: { x, y, widthItem, heightItem },
        onSelectSuggestion: (suggestion) => {
          data.current.onChangeText?.(suggestion.value ?? '');
          // The choice goes straight into the state, so its label shows without waiting for a new
          // `value`.
          closeList({ selectedSuggestion: suggestion });
        },
        onHideSuggestion: () => closeList(),
      };
      push(ROUTE_NAME.SUGGESTION_KIV_INPUT, params);
    });

  const openList = () => {
    const { suggestions, editable = true } = data.current;
    // The row of a typed field calls this too, and ends here for want of suggestions.
    if (!suggestions?.length || !editable) return;
    setLayoutAnimation(LAYOUT_ANIMATION_TYPE.EASE_IN_EASE_OUT);
    afterKeyboard(showList);
  };

  const handlers = useHandlers({
    ON_OPEN_SUGGESTIONS: openList,
    ON_FOCUS: (event: Parameters<NonNullable<KivInputProps['onFocus']>>[0]) => {
      setState({ isFocused: true });
      data.current.onFocus?.(event);
    },
    ON_BLUR: (event: Parameters<NonNullable<KivInputProps['onBlur']>>[0]) => {
      // The look follows the blur in any case; only the report to the owner may be held back
      // below.
      setState({ isFocused: false });
      // The second press of a double press, whose first one has brought this field, does not mean to leave it.
      if (data.current.autoFocus && performance.now() - beganAt.current < DOUBLE_PRESS) return;
      data.current.onBlur?.(event);
    },
  });

  const { useI18nKey = true } = props;
  const label = state.selectedSuggestion?.label;
  const chosenText = useI18nKey ? t(label as TextKey) : label;
  /** Also while its choices are still to come: the bare value would say nothing to the user. */
  const isPicked = !!props.suggestions;
  return { container, row, state, handlers, isPicked, chosenText };
}
