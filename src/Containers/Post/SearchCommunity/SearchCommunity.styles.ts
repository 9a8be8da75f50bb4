import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, HEADER_HEIGHT, Metrics, Size } from '@/Themes';

export const useStyles = getStylesHook(() => {
  const barHeight = HEADER_HEIGHT - Metrics.statusBarHeight;
  // The bar does not grow with the screen.
  const fieldHeight = Math.min(Size.width40, barHeight - 4);
  return {
    screen: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
    // Over the header bar, beside its back button. In the bar the former searches could not be pressed.
    field: {
      position: 'absolute',
      _top: Metrics.statusBarHeight + (barHeight - fieldHeight) / 2,
      left: 56,
      right: 12,
      _height: fieldHeight,
      zIndex: 11,
      elevation: 3,
      shadowColor: Colors.transparent,
    },
    // Below the tabs, which stay within reach.
    recentSearches: { _top: HEADER_HEIGHT + Size.width50, left: 0, width: '100%' },
  } as const;
});
