import { useState, type ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import type { AnimatedViewStyle, ViewAnimations } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { useStyles } from './styles';

type ShadowViewProps = Omit<ViewProps, 'style' | 'onFocus' | 'onBlur'> &
  ViewAnimations & { style?: AnimatedViewStyle; onPress?: () => void; children?: ReactNode };

/** A white box with a light shadow. It is pressable for good or never, as it is first drawn. */
export const ShadowView = withMemo(({ style, onPress, ...rest }: ShadowViewProps) => {
  const { styles } = useStyles();
  const [isPressable] = useState(!!onPress);
  if (isPressable)
    return <ButtonPreventDoubleClick {...rest} onPress={onPress} style={[styles.box, style]} />;
  return <Animated.View {...rest} style={[styles.box, style]} />;
});
