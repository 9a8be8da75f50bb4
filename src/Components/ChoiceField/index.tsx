/*
 * Draws a label, a pressable row with the chosen text or a placeholder, and a validation message
 * beneath. It keeps no state: the owner opens the choice in onPress and passes the new text back
 * in. Props not named in the parameter list travel on to the message.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { InputLabel, type LabelRecord } from '@/Components/InputLabel';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { MessageValidate, type MessageValidateProps } from '@/Components/MessageValidate';
import { Row } from '@/Components/Row';

import { useStyles } from './styles';

export type ChoiceFieldProps = Pick<MessageValidateProps, 'message' | 'touched' | 'messageIconProps'> & {
  label?: LabelRecord;
  placeholder?: string;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

type Props = ChoiceFieldProps & {
  /** What is chosen; without it the placeholder shows. */
  text?: string;
  /** A picture before the text. */
  picture?: ReactNode;
  chevronSize: number;
  onPress: () => void;
};

/** The look of a form field that opens a choice when it is pressed. */
export function ChoiceField({
  label,
  placeholder = '',
  disabled = false,
  containerStyle,
  text,
  picture,
  chevronSize,
  onPress,
  ...messageProps
}: Props) {
  const { styles, dynamicColors } = useStyles();
  // Only undefined brings in the placeholder. An empty string counts as a choice and leaves the
  // row blank.
  const shownText = text ?? placeholder;
  // While disabled, the row takes no press, its text turns gray and the chevron goes. The spoken
  // label joins the field's name and the shown text, skipping whichever is empty. The expanded
  // state is fixed at false because the choice itself is not drawn here.
  return (
    <View style={[styles.container, containerStyle]}>
      <InputLabel label={label} />
      <Row
        activeOpacity={0.9}
        disabled={disabled}
        accessibilityRole="combobox"
        aria-expanded={false}
        accessibilityLabel={[label?.name, shownText].filter(Boolean).join(', ')}
        aria-disabled={disabled}
        onPress={onPress}
        style={styles.field}
      >
        {picture}
        <KivText
          numberOfLines={1}
          color={text === undefined || disabled ? dynamicColors.gray : dynamicColors.black}
          style={[styles.text, !!picture && styles.besidePicture]}
        >
          {shownText}
        </KivText>
        {!disabled && <KivIcon name="down" size={chevronSize} color={dynamicColors.gray} aria-hidden />}
      </Row>
      <MessageValidate {...messageProps} containerStyle={styles.message} textStyle={styles.messageText} />
    </View>
  );
}
