/*
 * Shows a form field's message behind an icon, or draws nothing. The outer view is handed by ref
 * to what `useFormMessage` returns, and it exists only while a message is shown.
 */
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useFormMessage } from '@/Components/FormScroll/messages';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Row } from '@/Components/Row';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, Size } from '@/Themes';

import { useStyles } from './styles';

/** A pictogram of a form control; its length is used as it is. */
export type IconRecord = { name?: string; size?: number; color?: string; style?: StyleProp<TextStyle> };

export type MessageValidateProps = {
  message?: string;
  /**
   * An empty message counts as none.
   */
  touched?: boolean;
  /**
   * Each part left out falls back by itself: `{ size: 20 }` keeps the `info-1` icon and the
   * orange. The colour also applies to the text, unless `textStyle` sets another.
   */
  messageIconProps?: IconRecord;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** What is wrong with a field, once the user has been there. */
export const MessageValidate = withMemo(
  ({ message, touched, messageIconProps, containerStyle, textStyle }: MessageValidateProps) => {
    const { styles } = useStyles();
    // Hooks have to stay above the early return, or their number would change between renders.
    const noteMessage = useFormMessage();
    if (!message || touched !== true) return null;
    const {
      name = 'info-1',
      size = Size.width13,
      color = Colors.sunsetOrange,
      style,
    } = messageIconProps ?? {};
    return (
      <View ref={noteMessage}>
        <Row justifyContent="flex-start" aria-live="polite" style={[styles.container, containerStyle]}>
          <KivIcon name={name} size={size} color={color} style={style} accessible={false} aria-hidden />
          <KivText color={color} style={[styles.text, textStyle]}>
            {message}
          </KivText>
        </Row>
      </View>
    );
  },
);
