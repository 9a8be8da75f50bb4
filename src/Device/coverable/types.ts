import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = {
  isCovered: boolean;
  /** For a phone's screen reader: nothing outside it can be used while it is there. */
  isModal?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A view that a dialog can lie over: covered, neither the keyboard nor a screen reader reaches into it. */
export type CoverableView = ComponentType<Props>;
