import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    borderRadius: 12,
    backgroundColor: Colors.concrete,
    dark: { backgroundColor: Colors.tundora },
  },
  leftIcon: { height: '100%', justifyContent: 'center', paddingLeft: 12, paddingRight: 8 },
  input: {
    flex: 1,
    // A browser gives its fields a least width, and an outline that the row has no room for.
    minWidth: 0,
    outlineWidth: 0,
    outlineStyle: 'solid',
    height: '100%',
    paddingVertical: 0,
    paddingHorizontal: 0,
    fontFamily: FONT_TEXT.MEDIUM,
    fontSize: 16,
    color: Colors.black,
  },
  /** Keeps its room without the button, so that the text does not move. */
  clear: { width: 44, height: '100%' },
  clearButton: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
