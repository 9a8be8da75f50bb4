import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = {
  isCovered: boolean;
  /** For a phone's screen reader: nothing outside it can be used while it is there. */
  isModal?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * A view that something can lie over: covered, neither the keyboard nor a screen reader reaches into it.
 * Afterwards the focus returns to the control that it was on.
 */
export type CoverableView = ComponentType<Props>;
