import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Metrics, Size } from '@/Themes';

/** The height of the row above the map; the raised sheet begins below it. */
export const CHIPS_HEIGHT = Size.width60;
export const COUNTRIES_HEIGHT = Size.width30;

export const useStyles = getStylesHook(() => ({
  countries: {
    position: 'absolute',
    _top: CHIPS_HEIGHT + 2,
    left: 15,
    _height: COUNTRIES_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 8,
    _backgroundColor: Colors.azureRadiance,
  },
  loading: {
    position: 'relative',
    alignSelf: 'center',
    marginTop: 12,
    padding: 8,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  failure: { alignSelf: 'center', marginTop: 60, borderRadius: 12, backgroundColor: Colors.white },
  // The map is moved through it, and the user's own position stays in sight below.
  emptyNote: {
    marginTop: 40,
    marginHorizontal: 15,
    borderRadius: 10,
    backgroundColor: Colors.white,
    pointerEvents: 'none',
  },
  title: { marginHorizontal: 6, marginBottom: 12 },
  rows: { flexGrow: 1, paddingHorizontal: 6, _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width20 },
  card: { _width: (Metrics.screenWidth - Size.width36) / 2, marginHorizontal: 6, marginBottom: 20 },
}));
