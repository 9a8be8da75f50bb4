import type { Ref } from 'react';
import type { Text, TextProps } from 'react-native';

/** A piece of text, also inside another text, that can be pressed and pressed long. */
export type PressTextProps = Omit<TextProps, 'onPress' | 'onLongPress'> & {
  ref?: Ref<Text>;
  onPress?(): void;
  onLongPress?(): void;
};
