/*
 * Holds the measures that the resting and the editable search bar share, so that both look alike
 * when one page leads to the other. The height function is exported for code that has to leave
 * room for the bar.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size, Styles } from '@/Themes';

/** The height of the search bar, with the room for the system's bar above it. */
export const getSearchBoxHeight = () => Metrics.statusBarHeight + Size.width56;

/** The same, whether it can be written in or only leads to the search. */
const FIELD = {
  flex: 1,
  height: 44,
  borderRadius: 22,
  borderWidth: 1,
  borderColor: Colors.black005,
  backgroundColor: Colors.white,
  dark: { _backgroundColor: Colors.tundora },
} as const;

/**
 * The bar's height includes its top padding. With a status bar of 24 and a Size.width56 of 56 it
 * is 80, of which 56 remain for the row, and the 44 high field is centred with 6 above and below.
 * The recent entries and the country list use the same height as their offset, so they start where
 * the bar ends; change it in the function and not in one of the styles.
 */
export const useStyles = getStylesHook(() => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    _height: getSearchBoxHeight(),
    _paddingTop: Metrics.statusBarHeight,
    paddingHorizontal: 12,
    zIndex: 10,
  },
  back: {
    ...Styles.circle(36),
    ...Styles.contentCenter,
    _backgroundColor: Colors.azureRadiance,
    dark: { _backgroundColor: Colors.tundora },
  },
  field: { ...FIELD, flexDirection: 'row', alignItems: 'center', paddingLeft: 12 },
  editing: { ...FIELD, marginHorizontal: 0 },
  text: { flex: 1, marginHorizontal: 8 },
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 6,
    width: 64,
    height: 28,
    paddingHorizontal: 10,
    borderLeftWidth: 1,
    borderColor: Colors.silver,
  },
  flag: { width: 24, height: 15, borderRadius: 2 },
  recent: { _top: getSearchBoxHeight(), left: 0, width: '100%' },
  place: { justifyContent: 'flex-start', alignItems: 'flex-end' },
  countries: {
    _marginTop: getSearchBoxHeight(),
    marginRight: 12,
    _width: Metrics.screenWidth * 0.6,
    _maxHeight: Metrics.screenHeight * 0.7,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.white4,
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 14 },
  name: { flex: 1 },
}));
