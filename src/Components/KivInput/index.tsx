/*
 * Draws a form field as a column of label, row, hint and message. `useKivInputLogic` supplies the
 * state, the handlers and the text of the choice; this component decides what stands in the row
 * between the two icons. Given `suggestions`, even an empty list, put a `ChosenSuggestion` there;
 * otherwise `children` lead to a `StyledInput`, and without them a plain `TextInput` is used. The
 * row and the text field share the handlers, so focus inside the field outlines the row around it.
 */
import type { Ref } from 'react';
import { TextInput, View, type TextInputProps } from 'react-native';

import { InputLabel } from '@/Components/InputLabel';
import { KivText } from '@/Components/KivText';
import { MessageValidate } from '@/Components/MessageValidate';
import { Row } from '@/Components/Row';
import { StyledInput } from '@/Device/styledInput';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { ChosenSuggestion } from './ChosenSuggestion';
import { InputIcon } from './InputIcon';
import { useKivInputLogic } from './KivInput.logic';
import { useStyles } from './styles';
import type { KivInputProps } from './types';

export { focusOn } from './focusOn';
export type { KivInputProps, Suggestion, SuggestionParams } from './types';

/**
 * The text field of the app with its label, hint and message. With `suggestions` it is picked from a list
 * instead of typed into.
 */
export const KivInput = withMemo((props: KivInputProps) => {
  const { styles, isDarkMode, dynamicColors } = useStyles();
  // The hook gets the whole props, including those that are taken out below before the rest goes
  // to the text field.
  const { container, row, state, handlers, isPicked, chosenText } = useKivInputLogic(props);
  // What is named here stays out of `rest` and so does not reach the native field. The names with
  // an underscore are listed for that reason alone; a new prop of the field's own belongs here
  // too.
  const {
    label,
    containerStyle,
    containerInputStyle,
    style,
    leftIconProps,
    onPressLeftIcon,
    rightIconProps,
    onPressRightIcon,
    hintText,
    hintTextColor = dynamicColors.gray,
    message,
    touched,
    messageIconProps,
    messageContainerStyle,
    suggestions: _suggestions,
    suggestionItemProps: _itemProps,
    useI18nKey: _isKey,
    inputRef,
    editable = true,
    children,
    ...rest
  } = props;

  // A picked row is named by its label first, while in the typed field below an
  // `accessibilityLabel` of the caller's takes precedence over the label.
  const name = label?.name ?? rest.accessibilityLabel;
  // An empty text also gives way to the placeholder, as in `ChosenSuggestion`, so that what is
  // read aloud matches what is seen.
  const shownText = chosenText || rest.placeholder;
  // Order matters: entries before `rest` are defaults that a caller may replace, those after it
  // are fixed. The two focus handlers must stay behind it, since they keep the outline up to date
  // and call the caller's own handlers themselves.
  const fieldProps: TextInputProps & { ref?: Ref<TextInput> } = {
    allowFontScaling: false,
    placeholderTextColor: dynamicColors.gray,
    keyboardAppearance: isDarkMode ? 'dark' : 'light',
    accessibilityLabel: label?.name,
    ...rest,
    ref: inputRef,
    editable,
    onFocus: handlers.ON_FOCUS,
    onBlur: handlers.ON_BLUR,
    style: [styles.field, style],
  };

  // The row is named by its distinct, non-empty parts: "Currency" with the choice "Dollar" reads
  // "Currency, Dollar", and with the placeholder "Currency" just "Currency". A typed field leaves
  // the row unnamed, as its text field carries the name.
  return (
    <View ref={container} style={containerStyle}>
      <InputLabel label={label} />
      <Row
        btnRef={row}
        activeOpacity={0.9}
        alignItems="flex-start"
        // Screen readers and the tab key must reach the text field inside.
        accessibilityRole={isPicked ? 'combobox' : 'none'}
        focusable={isPicked}
        accessibilityLabel={isPicked ? [...new Set([name, shownText])].filter(Boolean).join(', ') : undefined}
        aria-expanded={isPicked ? state.showSuggestion : undefined}
        aria-disabled={isPicked ? !editable : undefined}
        onPress={handlers.ON_OPEN_SUGGESTIONS}
        style={[styles.row, state.isFocused && styles.focused, containerInputStyle]}
      >
        <InputIcon icon={leftIconProps} side="iconLeft" onPress={onPressLeftIcon} />
        {isPicked ? (
          <ChosenSuggestion text={chosenText} placeholder={rest.placeholder} style={style} />
        ) : children === undefined ? (
          <TextInput {...fieldProps} />
        ) : (
          <StyledInput {...fieldProps} value={rest.value ?? ''}>
            {children}
          </StyledInput>
        )}
        <InputIcon
          icon={rightIconProps}
          side="iconRight"
          isTurned={state.showSuggestion}
          onPress={onPressRightIcon}
        />
      </Row>
      {!!hintText && (
        <KivText color={hintTextColor} style={styles.hint}>
          {hintText}
        </KivText>
      )}
      <MessageValidate
        message={message}
        touched={touched}
        messageIconProps={messageIconProps}
        containerStyle={messageContainerStyle}
      />
    </View>
  );
});
