import { Text, TextInput } from 'react-native';
import type { StyledInputProps } from './types';

export { KeepFocus } from './KeepFocus';

// The input takes its text from the children; with a value besides them it shows both.
export const StyledInput = ({ value: _value, children, ...props }: StyledInputProps) => (
  <TextInput multiline {...props}>
    <Text allowFontScaling={props.allowFontScaling}>{children}</Text>
  </TextInput>
);
