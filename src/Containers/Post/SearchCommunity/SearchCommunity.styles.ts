import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, HEADER_HEIGHT, Metrics, Size } from '@/Themes';

const FIELD_HEIGHT = Size.width40;

export const useStyles = getStylesHook(() => {
  const barHeight = HEADER_HEIGHT - Metrics.statusBarHeight;
  return {
    screen: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
    // Over the header bar, beside its back button. In the bar the former searches could not be pressed.
    field: {
      position: 'absolute',
      _top: Metrics.statusBarHeight + (barHeight - FIELD_HEIGHT) / 2,
      left: 56,
      right: 12,
      _height: FIELD_HEIGHT,
      zIndex: 11,
      elevation: 3,
      shadowColor: Colors.transparent,
    },
    // Below the tabs, which stay within reach.
    recentSearches: { _top: HEADER_HEIGHT + Size.width50, left: 0, width: '100%' },
  } as const;
});
