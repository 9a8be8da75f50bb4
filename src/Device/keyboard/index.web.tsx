import { Keyboard as NativeKeyboard, ScrollView } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type { Keyboard, KeyboardProviderProps, KeyboardScrollViewProps } from './types';

const nothing = () => undefined;

// The view library lets the space bar press buttons alone.
const PRESSABLES = ['switch', 'checkbox', 'radio', 'tab', 'combobox']
  .map((role) => `div[role=${role}]`)
  .join();
globalThis.document?.addEventListener('keydown', (event) => {
  const { key, repeat, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(PRESSABLES)) return;
  event.preventDefault();
  if (!repeat) target.click();
});

export const keyboard: Keyboard = {
  onShow: () => nothing,
  onHide: () => nothing,
  isOpen: () => false,
  dismiss: () => NativeKeyboard.dismiss(),
  useHeight: () => useSharedValue(0),
};

export const KeyboardProvider = ({ children }: KeyboardProviderProps) => children;

/** The browser itself scrolls to the field that gets the focus. */
export const KeyboardScrollView = ({ extra: _extra, isInSheet: _, ...props }: KeyboardScrollViewProps) => (
  <ScrollView {...props} />
);
