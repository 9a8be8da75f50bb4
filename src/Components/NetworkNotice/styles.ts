import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  // Cuts the notice off where it waits below the screen.
  screen: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: 0,
    overflow: 'hidden',
    zIndex: 100,
    elevation: 100,
    pointerEvents: 'box-none',
  },
  place: {
    position: 'absolute',
    left: 12,
    right: 12,
    _bottom: Metrics.bottomTabBarHeight + Size.width10,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: 16,
    borderRadius: 12,
    // A red notice keeps its light ground in the dark scheme.
    _backgroundColor: Colors.wispPink,
  },
  text: { fontSize: 16, marginLeft: 16, flexShrink: 1 },
}));
