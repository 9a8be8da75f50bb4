import type { StyleProp, ViewStyle } from 'react-native';

import { KeepClear } from '@/Components/KeepClear';
import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { t } from '@/Locales';
import { Colors } from '@/Themes';

const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'center', columnGap: 12 },
  // Without a width of their own they share the row evenly; a caller may put them below each other.
  button: { width: 0, flexGrow: 1, flexShrink: 1, paddingHorizontal: 6, shadowOpacity: 0, elevation: 0 },
});

type Props = {
  cancelText?: string;
  onCancel: () => void;
  confirmText: string;
  onConfirm: () => void;
  /** The colour of the button that goes on, where it has to warn. */
  color?: string;
  loading?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  third?: { text: string; color?: string; onPress: () => void };
};

/** The answers at the foot of a dialog, all of the same width. */
export function DialogButtons({ cancelText = t('common.cancel'), confirmText, color, ...props }: Props) {
  const { styles } = useStyles();
  const { third } = props;
  const buttonStyle = [styles.button, props.buttonStyle];
  return (
    <KeepClear style={[styles.row, props.style]}>
      <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} style={buttonStyle} onPress={props.onCancel}>
        {cancelText}
      </KivButton>
      <KivButton
        type={BUTTON_TYPE.SOLID_SMALL}
        color={color}
        // The usual colour is white in the dark scheme; one of the caller's own stays as it is.
        textColor={color && Colors.white}
        loading={props.loading}
        disabled={props.disabled}
        style={buttonStyle}
        onPress={props.onConfirm}
      >
        {confirmText}
      </KivButton>
      {third && (
        <KivButton
          type={BUTTON_TYPE.SOLID_SMALL}
          color={third.color}
          textColor={third.color && Colors.white}
          style={buttonStyle}
          onPress={third.onPress}
        >
          {third.text}
        </KivButton>
      )}
    </KeepClear>
  );
}
