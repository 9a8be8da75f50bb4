import type { ReactNode, Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

export type StyledInputProps = Omit<TextInputProps, 'children'> & {
  ref?: Ref<TextInput>;
  value: string;
  /** The same characters as `value`, as nested `Text` with colours. Other widths than those of `style` misplace the cursor. */
  children: ReactNode;
};
