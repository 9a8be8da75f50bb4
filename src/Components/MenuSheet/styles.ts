/*
 * The looks of a sheet at the bottom of the screen, of its boxes and of the rows in them.
 */
import { IS_ANDROID } from '@/Constants/platform';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Metrics, Size } from '@/Themes';

/**
 * 20 with a notch and 15 without, each passed through `Size.sizeWidth`.
 */
const MARGIN = Size.sizeWidth(Device.hasNotch ? 20 : 15);
const RADIUS = 14;

/**
 * Each `entry` paints its own square background, so `group` needs its hidden overflow to keep
 * round corners. `closing` is laid over `entry` and replaces its background.
 */
export const useStyles = getStylesHook(() => ({
  place: { justifyContent: 'flex-end' },
  sheet: {
    _width: Metrics.screenWidth,
    paddingHorizontal: 12,
    // Android may have buttons in the strip at the bottom, iOS only a thin bar.
    _marginBottom: MARGIN + (IS_ANDROID ? Device.BOTTOM_BAR_HEIGHT : 0),
  },
  group: { borderRadius: RADIUS, overflow: 'hidden' },
  entry: {
    _minHeight: Size.sizeHeight(56),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    paddingHorizontal: 16,
    backgroundColor: Colors.placeholder,
    dark: { backgroundColor: Colors.mineShaft },
  },
  line: {
    _borderBottomWidth: 1,
    borderBottomColor: Colors.quickSilver,
    dark: { borderBottomColor: Colors.tundora },
  },
  closing: {
    marginTop: 12,
    borderRadius: RADIUS,
    backgroundColor: Colors.white4,
    dark: { backgroundColor: Colors.mineShaft },
  },
  text: { textAlign: 'center' },
}));
