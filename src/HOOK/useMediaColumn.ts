import { useEffect, useRef } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';

import { Metrics, Size } from '@/Themes';

import { useDataToRef } from './useDataToRef';
import { useHandlers } from './useHandlers';

type Measured = { width?: number; height?: number };

/** The gap between two media. */
const GAP = Size.width8;
/** How much of the previous medium stays in view, in points. */
const PEEK = 50;
/** Milliseconds until everything above the chosen medium has its final height. */
const SETTLING = 1000;

/** The height of a medium that is as wide as the screen; one of unknown size is a square. */
const getHeight = ({ width = 0, height = 0 }: Measured = {}) =>
  Metrics.screenWidth / ((height > 0 && width / height) || 1);

/** The row of a medium in the list. */
export const getColumnRow = (media: Measured) => ({
  width: Metrics.screenWidth,
  height: getHeight(media),
  marginBottom: GAP,
});

/**
 * For a list of media as wide as the screen, one under the other, that opens at one of them. It knows all
 * heights, so it can go to media that were never drawn. Its rows take the style of `getColumnRow`.
 */
export const useMediaColumn = <Media extends Measured>(medias: readonly Media[], initialIndex = 0) => {
  const listRef = useRef<FlatList<Media>>(null);
  const data = useDataToRef(medias);
  const headerHeight = useRef(0);
  const isSettled = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const columnHandlers = useHandlers({
    GET_LAYOUT(_data: unknown, index: number) {
      const before = data.current.slice(0, index).map(getHeight);
      const offset = before.reduce((sum, height) => sum + height + GAP, headerHeight.current);
      return { index, offset, length: getHeight(data.current[index]) + GAP };
    },
    SHOW_INDEX(index: number) {
      const { offset } = columnHandlers.GET_LAYOUT(undefined, index);
      listRef.current?.scrollToOffset({ offset: Math.max(0, offset - PEEK), animated: false });
    },
    ON_HEADER_LAYOUT({ nativeEvent }: LayoutChangeEvent) {
      headerHeight.current = nativeEvent.layout.height;
      columnHandlers.ON_CONTENT_SIZE_CHANGE();
    },
    ON_CONTENT_SIZE_CHANGE() {
      if (isSettled.current || !data.current[initialIndex]) return;
      columnHandlers.SHOW_INDEX(initialIndex);
      timer.current ??= setTimeout(columnHandlers.ON_SETTLED, SETTLING);
    },
    /** The list goes nowhere by itself any more. */
    ON_SETTLED() {
      isSettled.current = true;
    },
  });
  return {
    columnHandlers,
    /** For a `KivList`. */
    listProps: {
      ref: listRef,
      data: medias,
      isAnimatedList: false,
      bounces: true,
      showsVerticalScrollIndicator: false,
      getItemLayout: columnHandlers.GET_LAYOUT,
      onContentSizeChange: columnHandlers.ON_CONTENT_SIZE_CHANGE,
      onScrollBeginDrag: columnHandlers.ON_SETTLED,
    },
  };
};
