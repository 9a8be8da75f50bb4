/*
 * Shows the plain text of a stored value in a text field, with coloured parts as its children, and
 * puts suggestion lists above or below it. `useMentionInputLogic` supplies text, parts, keywords
 * and handlers; its `placed` selection goes to the field and also to `useLateCaret`, which repeats
 * it on Android. An owner can swap the field for a component of its own, which gets the same
 * props.
 */
import { View } from 'react-native';

import { isMentionPartType } from '@/Components/mentionKit';
import { StyledInput } from '@/Device/styledInput';
import type { StyledInputProps } from '@/Device/styledInput/types';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { ColouredParts } from './ColouredParts';
import { useMentionInputLogic } from './MentionInput.logic';
import { useStyles } from './styles';
import { Suggestions } from './Suggestions';
import type { MentionInputProps } from './types';
import { useLateCaret } from './useLateCaret';

export { KeepFocus } from '@/Device/styledInput';
export { fitAboveKeyboard } from './fitAboveKeyboard';
export type { FieldRef, MentionInputProps } from './types';
export { TextCopy } from './TextCopy';
export { useMentionEntry } from './useMentionEntry';

/** A text input in which users and places can be mentioned. It edits the stored form of a text. */
export const MentionInput = withMemo((props: MentionInputProps) => {
  // The names with an underscore are taken out so that `rest` does not carry them to the field;
  // the logic hook reads them from `props` itself.
  const {
    value,
    onChange: _onChange,
    partTypes: _partTypes,
    inputRef,
    containerStyle,
    onShowSuggest: _onShowSuggest,
    onHideSuggest: _onHideSuggest,
    customTextInput: CustomInput,
    customTextInputProps,
    textStyleProps,
    textMentionStyleProps,
    colorMentionUser,
    colorMentionLocation,
    style,
    ...rest
  } = props;
  const { styles, dynamicColors, isDarkMode } = useStyles();
  const { isFocused, partTypes, plainText, parts, placed, keywords, handlers } = useMentionInputLogic(props);

  const fieldRef = useLateCaret(placed, inputRef);

  // Later entries win. `customTextInputProps` can replace the three defaults above it, and `rest`
  // can even replace `multiline`, but nothing replaces value, selection or handlers. The owner's
  // `onFocus`, `onBlur` and `onSelectionChange` are in `rest` and get overridden here; the
  // handlers call them, so they are still heard.
  const inputProps: StyledInputProps = {
    placeholderTextColor: dynamicColors.gray,
    keyboardAppearance: isDarkMode ? 'dark' : 'light',
    accessibilityLabel: rest.placeholder,
    ...customTextInputProps,
    multiline: true,
    ...rest,
    ref: fieldRef,
    allowFontScaling: false,
    style: [styles.input, textStyleProps, style],
    value: plainText,
    selection: placed,
    onChangeText: handlers.ON_CHANGE_TEXT,
    onSelectionChange: handlers.ON_SELECTION_CHANGE,
    onFocus: handlers.ON_FOCUS,
    onBlur: handlers.ON_BLUR,
    children: (
      <ColouredParts
        parts={parts}
        textMentionStyleProps={textMentionStyleProps}
        colorMentionUser={colorMentionUser}
        colorMentionLocation={colorMentionLocation}
      />
    ),
  };

  const drawLists = (isBelow: boolean) => {
    // `!!` turns a missing flag into false, so a part type that does not say where its list
    // belongs has it above the field.
    const listed = partTypes.filter(
      (type) =>
        isMentionPartType(type) &&
        type.renderSuggestions &&
        !!type.isBottomMentionSuggestionsRender === isBelow,
    );
    if (!isFocused || !listed.length) return null;
    return <Suggestions partTypes={listed} keywords={keywords} onChoose={handlers.ON_CHOOSE} />;
  };

  // `value` in `inputProps` is the plain text, so a custom field gets the stored text with its
  // markup as `originValue`.
  return (
    <View style={containerStyle}>
      {drawLists(false)}
      {CustomInput ? <CustomInput {...inputProps} originValue={value} /> : <StyledInput {...inputProps} />}
      {drawLists(true)}
    </View>
  );
});
