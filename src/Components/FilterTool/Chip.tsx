import type { ReactNode } from 'react';

import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { HIT_SLOP_CHIP } from '@/Constants/press';
import { Colors } from '@/Themes';

import { useStyles } from './styles';

type Props = {
  label: string;
  /** For chips that are switched on and off. */
  isOn?: boolean;
  onPress: () => void;
  children?: ReactNode;
};

export function Chip({ label, isOn, onPress, children }: Props) {
  const { styles, dynamicColors } = useStyles();
  const isSwitch = isOn !== undefined;
  return (
    <TouchableScale
      accessibilityLabel={label}
      accessibilityRole={isSwitch ? 'switch' : 'button'}
      aria-checked={isOn}
      // A second press takes the first one back.
      isPreventDoubleClick={!isSwitch}
      hitSlop={HIT_SLOP_CHIP}
      style={[styles.chip, isOn && styles.chipOn]}
      onPress={onPress}
    >
      <KivText color={isOn ? Colors.white : dynamicColors.black}>{label}</KivText>
      {children}
    </TouchableScale>
  );
}
