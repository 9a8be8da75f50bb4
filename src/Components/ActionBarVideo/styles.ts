import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

export const MARKER_DRAG_SIZE = 8;
const PROGRESS_BAR_HEIGHT = 3;
/** In points, in a box as wide as the screen. */
export const SLIDER_LENGTH = 0.6 * Metrics.screenWidth;

// The bar lies on a video: its colours are the same in both schemes.
export const useStyles = getStylesHook({
  bar: {
    position: 'absolute',
    start: 0,
    end: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  /** The mute button alone keeps away from the edge. */
  onlyVolume: { paddingEnd: 8 },
  time: { width: 45, marginStart: 12, fontVariant: ['tabular-nums'] },
  track: { _height: PROGRESS_BAR_HEIGHT, _backgroundColor: Colors.gray },
  played: { _height: PROGRESS_BAR_HEIGHT, _backgroundColor: Colors.white },
  marker: { _backgroundColor: Colors.white },
  volume: {
    width: 28,
    height: 28,
    borderRadius: 14,
    marginHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    _backgroundColor: Colors.black04,
  },
});
