/*
 * Puts children in a horizontal row, inside either a button that guards against double presses or
 * an animated view. The first render makes that choice, and both get the same style.
 */
import { useState, type ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import {
  ButtonPreventDoubleClick,
  type ButtonPreventDoubleClickProps,
} from '@/Components/ButtonPreventDoubleClick';
import type { ViewAnimations } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';

type RowProps = Omit<ViewProps, 'style' | 'onFocus' | 'onBlur'> &
  ViewAnimations &
  Pick<ButtonPreventDoubleClickProps, 'activeOpacity' | 'btnRef' | 'disabled' | 'onPress'> & {
    justifyContent?: ViewStyle['justifyContent'];
    alignItems?: ViewStyle['alignItems'];
    style?: StyleProp<ViewStyle>;
    children?: ReactNode;
  };

/** Lays its children out from left to right. It is pressable for good or never, as it is first drawn. */
export const Row = withMemo(
  ({ justifyContent = 'space-between', alignItems = 'center', style, onPress, ...rest }: RowProps) => {
    // The state keeps its first value: another component type at this place would make React mount
    // the children anew and lose their state. An `onPress` that arrives later is therefore
    // ignored.
    const [isPressable] = useState(!!onPress);
    // The caller's style comes last and wins over these defaults.
    const rowStyle = [{ flexDirection: 'row', justifyContent, alignItems } as const, style];
    if (isPressable)
      return <ButtonPreventDoubleClick ignoreHitSlop {...rest} onPress={onPress} style={rowStyle} />;
    // These belong to the button alone, so they are kept from the plain view.
    const { activeOpacity: _opacity, btnRef: _ref, disabled: _disabled, ...viewProps } = rest;
    return <Animated.View {...viewProps} style={rowStyle} />;
  },
);
