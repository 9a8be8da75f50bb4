import { useState, type ReactNode, type Ref } from 'react';
import type { TouchableOpacityProps } from 'react-native';
import { useSharedValue, withSpring } from 'react-native-reanimated';

import { AnimatedTouchable, ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import type { AnimatedViewStyle, ViewAnimations } from '@/Components/KivText';
import { HIT_SLOP } from '@/Constants/press';
import { withMemo } from '@/HOOK/wrappers/withMemo';

export type TouchableScaleProps = Omit<
  TouchableOpacityProps,
  'onPress' | 'onPressIn' | 'onPressOut' | 'style'
> &
  ViewAnimations & {
    onPress?: () => void;
    btnRef?: Ref<unknown>;
    /** Size while pressed, as a part of the whole. */
    minScale?: number;
    /** Without it every press of a burst reaches the handler. */
    isPreventDoubleClick?: boolean;
    /** As that of `ButtonPreventDoubleClick`. */
    isIdle?: boolean;
    /** A press takes the place of a `transform` in it. */
    style?: AnimatedViewStyle;
    children?: ReactNode;
  };

const SPRING = { damping: 10, mass: 1, stiffness: 200 };

/** A pressable that shrinks under the finger. What `ButtonPreventDoubleClick` says of roles holds here too. */
export const TouchableScale = withMemo(
  ({
    minScale = 0.9,
    activeOpacity = 1,
    hitSlop = HIT_SLOP,
    delayLongPress = 200,
    isPreventDoubleClick = true,
    accessibilityRole = 'button',
    isIdle = false,
    btnRef,
    onPress,
    style,
    ...rest
  }: TouchableScaleProps) => {
    const scale = useSharedValue(1);
    // Most are never pressed, and until the first press an entering animation has the transform to itself.
    const [wasPressed, setWasPressed] = useState(false);
    const [pressedStyle] = useState(() => ({ transform: [{ scale }] }));
    const scaleTo = (size: number) => {
      setWasPressed(true);
      scale.set(withSpring(size, SPRING));
    };
    const shared = {
      accessible: accessibilityRole !== 'none',
      ...rest,
      accessibilityRole,
      activeOpacity,
      hitSlop,
      delayLongPress,
      style: [wasPressed && pressedStyle, style],
      onPressIn: () => !isIdle && scaleTo(minScale),
      onPressOut: () => scaleTo(1),
    };
    return isPreventDoubleClick || isIdle ? (
      <ButtonPreventDoubleClick {...shared} canMove isIdle={isIdle} btnRef={btnRef} onPress={onPress} />
    ) : (
      <AnimatedTouchable {...shared} onPress={onPress && (() => onPress())} />
    );
  },
);
