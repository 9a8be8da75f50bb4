import { interpolate, useAnimatedReaction, type SharedValue } from 'react-native-reanimated';

type Props = {
  /** 1 while the copy of the message is shown. */
  sharedVisible: SharedValue<number>;
  /** That of the message itself. */
  sharedOpacity: SharedValue<number>;
};

/** Hides a message behind its copy. It comes with the first long press: most messages never have one. */
export const HideUnderCopy = ({ sharedVisible, sharedOpacity }: Props) => {
  useAnimatedReaction(
    () => sharedVisible.get(),
    (visible) => {
      sharedOpacity.set(interpolate(visible, [0, 0.5, 1], [1, 1, 0]));
    },
  );
  return null;
};
