import { Size } from '@/Themes';

export const TOP_VIEW_HEIGHT = Size.width60;
export const BOTTOM_VIEW_HEIGHT = Size.width68;
/** The height of both bars with the gap between them. */
export const MENU_HEIGHT = TOP_VIEW_HEIGHT + BOTTOM_VIEW_HEIGHT + Size.width6;
/** The gap between the message and the menu. */
export const MARGIN_TOP = Size.width5;
const SPACE = Size.width20;

type Screen = { screenHeight: number; headerHeight: number; bottomBarHeight: number };

/** The top of the copy: moved only as far as it takes to show it under the header and above the menu. */
export const getTargetTop = (
  { top, height }: { top: number; height: number },
  { screenHeight, headerHeight, bottomBarHeight }: Screen,
) => {
  const needed = height + bottomBarHeight + MENU_HEIGHT + MARGIN_TOP;
  const lowest = screenHeight - needed - SPACE;
  if (top + needed > screenHeight || lowest <= 0) return lowest;
  return top <= headerHeight ? Math.min(headerHeight + SPACE, lowest) : top;
};
