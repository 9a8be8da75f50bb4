import { Keyboard as NativeKeyboard, ScrollView } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type { Keyboard, KeyboardProviderProps, KeyboardScrollViewProps } from './types';

const nothing = () => undefined;

export const keyboard: Keyboard = {
  onShow: () => nothing,
  onHide: () => nothing,
  isOpen: () => false,
  dismiss: () => NativeKeyboard.dismiss(),
  useHeight: () => useSharedValue(0),
};

export const KeyboardProvider = ({ children }: KeyboardProviderProps) => children;

/** The browser itself scrolls to the field that gets the focus. */
export const KeyboardScrollView = ({ extra: _extra, ...props }: KeyboardScrollViewProps) => (
  <ScrollView {...props} />
);
