/*
 * Holds the looks shared by the sheet, its handle and the layers on the map.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Styles } from '@/Themes';

/**
 * `sheet` and `background` need the same radius, else one shows at the corners of the other. The
 * negative shadow offset throws the shadow upwards, onto the map. The bars overlap by 3, so the
 * arrow is 14 + 14 - 3 = 25 wide before they tilt.
 */
export const useStyles = getStylesHook({
  container: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
  overlay: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  sheet: { backgroundColor: Colors.white, borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  lifted: { ...Styles.shadow, shadowOffset: { width: 0, height: -2 } },
  background: { backgroundColor: Colors.white, borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  content: { flex: 1 },
  blocker: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, zIndex: 1 },
  handle: { height: 44, alignItems: 'center', justifyContent: 'center' },
  chevron: { flexDirection: 'row' },
  bar: { width: 14, height: 4, borderRadius: 2, backgroundColor: Colors.gray },
  leftBar: { marginRight: -3 },
});
