/*
 * Lays out the introduction: a faint picture in the bottom left corner, the pager, and the button
 * and dots placed absolutely over it.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

/** The picture begins below the button at the top. */
const ROOM_FOR_BUTTON = 88;

/**
 * The button's `_top` takes the larger value, so it stays at least 8 below the status bar. The
 * page's `_height` subtracts the room for the button: on a screen 900 high, with `sizeWidth(88)`
 * giving 88, it is 500 - 88 = 412. A larger room thus shrinks the picture instead of pushing the
 * texts down.
 */
export const useStyles = getStylesHook({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
  background: { position: 'absolute', left: -76, bottom: -78 },
  // Faint, since texts and dots stand on it.
  backgroundPicture: { width: 300, height: 300, opacity: 0.25 },
  pager: { flex: 1 },
  button: {
    position: 'absolute',
    // Some phones have a taller status bar.
    _top: Math.max(Size.sizeWidth(52), Metrics.statusBarHeight + 8),
    right: 16,
    minWidth: 88,
    shadowOpacity: 0,
    elevation: 0,
  },

  page: { _width: Metrics.screenWidth },
  picture: {
    marginTop: ROOM_FOR_BUTTON,
    _width: Metrics.screenWidth,
    _height: Metrics.screenHeight / 1.8 - Size.sizeWidth(ROOM_FOR_BUTTON),
  },
  title: { marginTop: 36, paddingHorizontal: 16, textAlign: 'center' },
  description: {
    marginTop: 21,
    paddingHorizontal: 16,
    textAlign: 'center',
    lineHeight: 24,
    textDecorationLine: 'none',
  },

  dots: {
    position: 'absolute',
    right: 0,
    bottom: 40,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 12,
  },
  dot: { width: 12, height: 12, borderRadius: 6, _backgroundColor: Colors.silver },
});
