import { Text } from 'react-native';
import type { PressTextProps } from './types';

export const PressText = ({ onPress, onLongPress, ...props }: PressTextProps) => (
  <Text
    {...props}
    onPress={onPress && (() => onPress())}
    onLongPress={onLongPress && (() => onLongPress())}
  />
);
