import type { ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import type { DerivedValue } from 'react-native-reanimated';

/** A browser reports neither showing nor hiding: never wait for one of them. */
export type Keyboard = {
  /** Called when the keyboard is about to show on iOS, and when it has shown on Android. */
  onShow(listener: (height: number) => void): () => void;
  onHide(listener: () => void): () => void;
  isOpen(): boolean;
  dismiss(): void;
  /** Hook: the height as it moves, 0 while the keyboard is hidden. */
  useHeight(): DerivedValue<number>;
};

/** Stands once around the app; `useHeight` and `KeyboardScrollView` need it. */
export type KeyboardProviderProps = { children: ReactNode };

export type KeyboardScrollViewProps = ScrollViewProps & {
  ref?: Ref<ScrollView>;
  /** Room between the keyboard and the field that has the focus. */
  extra?: number;
  /** For a sheet that is dragged by its content: the sheet has to find the scroll view itself, without a frame. */
  isInSheet?: boolean;
};
