/*
 * Places the picture and the texts of a post's head in a row, the texts taking the remaining
 * width.
 */
import { IS_IOS } from '@/Constants/platform';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

/**
 * For the menu button, 44 - 2 * 12 leaves 20 in the layout. Its touch area thus reaches 12 over
 * the name's side, within the 24 kept free there.
 */
export const useStyles = getStylesHook({
  container: { flexDirection: 'row', paddingVertical: 12, paddingHorizontal: 12, columnGap: 8 },
  texts: { flex: 1, justifyContent: 'center', rowGap: 4 },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, marginRight: 24 },
  // A touch area of 44 around a glyph of 20, which alone takes part in the layout.
  more: { width: 44, height: 44, margin: -12, alignItems: 'center', justifyContent: 'center' },
  glyph: { color: Colors.mineShaft, dark: { _color: Colors.gray } },
  dot: { width: 3, height: 3, borderRadius: 2, marginHorizontal: 6, _backgroundColor: Colors.gray },
  access: { marginLeft: 8, marginTop: IS_IOS ? -1 : 0 },
});
