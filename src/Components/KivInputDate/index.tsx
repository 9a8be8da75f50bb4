/*
 * Shows a date field with its label, a calendar button, a message and the picker's modal. Typing
 * and picking both run through the handlers of `useKivInputDate`, which report a text to the form;
 * that text returns as `value` within `rest`. The same value, once it reads as a full date, is
 * where the picker starts.
 */
import { TextInput, View } from 'react-native';

import { InputLabel } from '@/Components/InputLabel';
import { KivDateTimePickerModal } from '@/Components/KivDateTimePickerModal';
import { KivIcon } from '@/Components/KivIcon';
import { MessageValidate } from '@/Components/MessageValidate';
import { Row } from '@/Components/Row';
import { TouchableScale } from '@/Components/TouchableScale';
import { FORMAT_DATE_IN_CREATE_PLAN } from '@/Config/plans';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { getLocale } from '@/Locales';

import { useKivInputDate } from './KivInputDate.logic';
import { useStyles } from './styles';
import type { KivInputDateProps } from './types';

/** A date that is typed or picked; the form sees its text in both cases. */
export const KivInputDate = withMemo((props: KivInputDateProps) => {
  const { styles, isDarkMode, dynamicColors } = useStyles();
  // `date` stays undefined until the typed text is a valid date in the given format.
  const { state, handlers, date } = useKivInputDate(props);
  // The default format must be the same as in the hook, or the placeholder would promise another
  // pattern than the one the mask applies. The two date limits are taken out for the picker, as
  // the text field has no use for them.
  const {
    format = FORMAT_DATE_IN_CREATE_PLAN,
    message,
    touched,
    messageContainerStyle,
    label,
    containerStyle,
    containerInputStyle,
    style,
    inputRef,
    showIconRight = true,
    minimumDate,
    maximumDate,
    ...rest
  } = props;
  // `rest` comes after the defaults, so a caller may change the placeholder or the keyboard, but
  // before the handlers, which call the caller's own. The separators need no typing: "0503"
  // becomes "05/03" by the mask. The extra padding is applied only when the calendar is there to
  // be kept clear of.
  return (
    <View style={[styles.container, containerStyle]}>
      <InputLabel label={label} />
      <Row style={[styles.row, state.isFocused && styles.focused, containerInputStyle]}>
        <TextInput
          allowFontScaling={false}
          placeholder={format.toLowerCase()}
          placeholderTextColor={dynamicColors.gray}
          keyboardAppearance={isDarkMode ? 'dark' : 'light'}
          keyboardType="number-pad"
          accessibilityLabel={label?.name}
          {...rest}
          ref={inputRef}
          onChangeText={handlers.ON_CHANGE_TEXT}
          onFocus={handlers.ON_FOCUS}
          onBlur={handlers.ON_BLUR}
          style={[styles.field, showIconRight && styles.besideIcon, style]}
        />
        {showIconRight && (
          <TouchableScale
            style={styles.calendar}
            onPress={handlers.ON_OPEN_PICKER}
            accessibilityLabel={label?.name ?? format}
          >
            <KivIcon name="calendar" color={dynamicColors.azureRadiance} aria-hidden />
          </TouchableScale>
        )}
      </Row>
      <MessageValidate message={message} touched={touched} containerStyle={messageContainerStyle} />
      <KivDateTimePickerModal
        isVisible={state.showModalDatetimePicker}
        date={date}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        locale={getLocale()}
        onConfirm={handlers.ON_CONFIRM_DATETIME_PICKER}
        onCancel={handlers.ON_CLOSE_MODAL_DATETIME_PICKER}
      />
    </View>
  );
});
