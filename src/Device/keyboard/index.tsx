import type { Ref } from 'react';
import { Dimensions, Keyboard as NativeKeyboard, Platform } from 'react-native';
import {
  KeyboardAwareScrollView,
  KeyboardProvider as Provider,
  useReanimatedKeyboardAnimation,
  type KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller';
import { useDerivedValue } from 'react-native-reanimated';
import type { Keyboard, KeyboardProviderProps, KeyboardScrollViewProps } from './types';

// Android has no event before the keyboard moves.
const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

function useHeight() {
  const { height } = useReanimatedKeyboardAnimation();
  return useDerivedValue(() => -height.value);
}

export const keyboard: Keyboard = {
  onShow(listener) {
    const subscription = NativeKeyboard.addListener(SHOW, ({ endCoordinates }) =>
      listener(Dimensions.get('screen').height - endCoordinates.screenY),
    );
    return () => subscription.remove();
  },
  onHide(listener) {
    const subscription = NativeKeyboard.addListener(HIDE, () => listener());
    return () => subscription.remove();
  },
  isOpen: () => NativeKeyboard.isVisible(),
  dismiss: () => NativeKeyboard.dismiss(),
  useHeight,
};

export const KeyboardProvider = ({ children }: KeyboardProviderProps) => <Provider>{children}</Provider>;

export const KeyboardScrollView = ({ ref, extra, isInSheet, ...props }: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView
    ref={ref as Ref<KeyboardAwareScrollViewRef>}
    bottomOffset={extra}
    mode={isInSheet ? 'layout' : 'insets'}
    {...props}
  />
);
