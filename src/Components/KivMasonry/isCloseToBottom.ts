import type { NativeScrollEvent } from 'react-native';

type Place = Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>;

/** `threshold` is a part of the content's whole height. */
export const isCloseToBottom = (
  { layoutMeasurement, contentOffset, contentSize }: Place,
  threshold: number,
) =>
  Math.ceil(layoutMeasurement.height + contentOffset.y) >=
  contentSize.height - contentSize.height * threshold;
