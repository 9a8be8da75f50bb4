import type { ReactNode, Ref } from 'react';
import { TouchableOpacity, type Text, type TouchableOpacityProps, type View } from 'react-native';
import Animated from 'react-native-reanimated';

import {
  KivText,
  type AnimatedViewStyle,
  type KivTextProps,
  type ViewAnimations,
} from '@/Components/KivText';
import { HIT_SLOP, HIT_SLOP_DEFAULT, NOOP } from '@/Constants/press';
import { idlePress } from '@/Device/idlePress';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { useSinglePress } from '@/HOOK/wrappers/withPreventDoubleClick';
import { isAnimatedStyle } from '@/Utils/animatedStyle';

type OwnProps = {
  /** Called without the event. */
  onPress?: () => void;
  btnRef?: Ref<unknown>;
  /** Leaves the touch area at the element's own bounds. */
  ignoreHitSlop?: boolean;
  /** Takes presses and does nothing: one that is `disabled` leaves them to the card that it stands on. */
  isIdle?: boolean;
  /** Its style may come to follow a value. */
  canMove?: boolean;
  children?: ReactNode;
};

type ButtonProps = Omit<TouchableOpacityProps, 'onPress' | 'style'> &
  ViewAnimations & { componentType?: 'button'; style?: AnimatedViewStyle };
type PressableTextProps = Omit<KivTextProps, 'onPress'> & {
  componentType: 'text';
  activeOpacity?: undefined;
  hitSlop?: undefined;
  delayLongPress?: undefined;
};

export type ButtonPreventDoubleClickProps = OwnProps & (ButtonProps | PressableTextProps);

/** Fades while pressed. */
export const AnimatedTouchable = Animated.createAnimatedComponent(TouchableOpacity);

const idle = {
  ...idlePress.props,
  activeOpacity: 1,
  onPress: NOOP,
  onLongPress: undefined,
};

/**
 * A pressable that ignores repeated presses. It is a button to screen readers: around other pressables give
 * it the role "none", or they cannot be reached.
 */
export const ButtonPreventDoubleClick = withMemo((props: ButtonPreventDoubleClickProps) => {
  const onPress = useSinglePress(props.onPress);
  if (props.componentType === 'text') {
    const {
      componentType: _type,
      ignoreHitSlop: _ignore,
      isIdle: _idle,
      canMove: _move,
      btnRef,
      ...rest
    } = props;
    return (
      <KivText
        accessibilityRole="button"
        {...rest}
        {...(btnRef && { ref: btnRef as Ref<Text> })}
        onPress={onPress}
      />
    );
  }
  const {
    componentType: _type,
    activeOpacity = 0.8,
    hitSlop = HIT_SLOP,
    ignoreHitSlop = false,
    delayLongPress = 200,
    accessibilityRole = 'button',
    isIdle = false,
    canMove = false,
    btnRef,
    children,
    ...rest
  } = props;
  const touchArea = ignoreHitSlop ? HIT_SLOP_DEFAULT : hitSlop;
  // Lists hold hundreds of buttons, and one that can move costs several plain ones.
  const isAnimated = canMove || rest.entering || rest.exiting || rest.layout || isAnimatedStyle(rest.style);
  const Touchable = isAnimated ? AnimatedTouchable : (TouchableOpacity as typeof AnimatedTouchable);
  return (
    <Touchable
      accessible={accessibilityRole !== 'none'}
      {...rest}
      {...(btnRef && { ref: btnRef as Ref<View> })}
      onPress={onPress}
      accessibilityRole={accessibilityRole}
      activeOpacity={activeOpacity}
      hitSlop={touchArea}
      delayLongPress={delayLongPress}
      {...(isIdle && idle)}
    >
      {children}
      {isIdle && <idlePress.PressTaker hitSlop={touchArea} />}
    </Touchable>
  );
});
