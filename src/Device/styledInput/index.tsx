import { TextInput } from 'react-native';
import type { StyledInputProps } from './types';

export { KeepFocus } from './KeepFocus';

/**
 * The input takes its text from the children; with a value besides them it shows both. A `Text` around them would let
 * iOS set the whole text anew after its first letter, which then takes no Vietnamese mark.
 */
export const StyledInput = ({ value: _value, children, ...props }: StyledInputProps) => (
  <TextInput multiline {...props}>
    {children}
  </TextInput>
);
