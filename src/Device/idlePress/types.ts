import type { ViewProps } from 'react-native';

export type IdlePress = {
  /** For the pressable: it is announced as disabled. */
  props: { disabled: boolean; 'aria-disabled'?: true };
  /** Stands in it, as its last child, and takes the presses. Else they would reach the card beneath. */
  PressTaker(props: Pick<ViewProps, 'hitSlop'>): React.ReactNode;
};
