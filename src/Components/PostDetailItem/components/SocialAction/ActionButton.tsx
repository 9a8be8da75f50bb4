import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { getPressedState } from '@/Device/pressedState';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type Props = {
  /** Also the name for screen readers, where it is not drawn. */
  label: string;
  color?: string;
  showLabel?: boolean;
  isSelected?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  onLongPress?: () => void;
  /** The icon. */
  children: ReactNode;
};

export function ActionButton({ label, color, showLabel, isSelected, style, children, ...press }: Props) {
  const { styles } = useStyles();
  return (
    <ButtonPreventDoubleClick
      {...press}
      ignoreHitSlop
      style={[styles.button, style]}
      accessibilityLabel={label}
      {...getPressedState(isSelected)}
    >
      {children}
      {showLabel && (
        <KivText type={TEXT_TYPE.TIPS_4} color={color} numberOfLines={1} style={styles.label}>
          {label}
        </KivText>
      )}
    </ButtonPreventDoubleClick>
  );
}
