/*
 * Styles shared by the album panel and its rows. The screen clips what slides beyond its edges,
 * and the list keeps room at its end for the bottom bar.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Size } from '@/Themes';

/**
 * Height of a row and both sides of its thumbnail, so the picture fills the row from top to
 * bottom.
 */
const ITEM_SIZE = Size.width70;

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, overflow: 'hidden' },
  panel: { flex: 1, backgroundColor: Colors.white },
  list: { paddingTop: 12, paddingHorizontal: 12, _paddingBottom: Device.BOTTOM_BAR_HEIGHT },
  item: { _height: ITEM_SIZE, flexDirection: 'row', alignItems: 'center', marginBottom: 15 },
  thumbnail: {
    _width: ITEM_SIZE,
    _height: ITEM_SIZE,
    borderRadius: 4,
    borderWidth: 0.5,
    borderColor: Colors.alto,
    backgroundColor: Colors.silver,
  },
  texts: { flex: 1, paddingHorizontal: 12 },
  title: { fontSize: 18, lineHeight: 24, color: Colors.black },
  count: { fontSize: 18, marginTop: 5, color: Colors.gray },
}));
