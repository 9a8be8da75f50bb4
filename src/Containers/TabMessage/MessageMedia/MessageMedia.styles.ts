/*
 * Styles for the grid of tiles and the list of links. The size of a tile follows from the screen
 * width, so that three fit in a row.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Size, Styles } from '@/Themes';

/**
 * If these came to 8 and 4 on a screen 360 wide, a tile would be (360 - 16 - 8) / 3 = 112.
 */
const PADDING = Size.width8;
/**
 * The third tile has this margin as well; it falls into the room left at the end edge, where the
 * list sets no padding.
 */
const GAP = Size.width4;
/** Three in a row, with the same room at both edges. */
const SIZE = (Size.screenWidth - 2 * PADDING - 2 * GAP) / 3;

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  list: { flex: 1 },
  tiles: {
    flexGrow: 1,
    _paddingStart: PADDING,
    paddingTop: 14,
    _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width8,
  },
  empty: { marginTop: 24 },
  tile: {
    _width: SIZE,
    _height: SIZE,
    _marginEnd: GAP,
    _marginBottom: GAP,
    borderRadius: 6,
    borderWidth: 0.5,
    borderColor: Colors.alto,
    backgroundColor: Colors.silver,
    overflow: 'hidden',
  },
  fill: { width: '100%', height: '100%' },
  links: { flexGrow: 1, paddingTop: 8, _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width8 },
  link: { flexDirection: 'row', paddingHorizontal: 20, paddingVertical: 12 },
  linkPicture: { width: 76, height: 76, borderRadius: 4 },
  linkFrame: { ...Styles.shadow, borderRadius: 4, backgroundColor: Colors.silver },
  linkTexts: { flex: 1, height: 76, marginStart: 13, justifyContent: 'space-evenly' },
}));
