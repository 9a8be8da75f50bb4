/*
 * Styles the head of a section. The row's minimum height of 30 is above the title's line height of
 * 26, so a single line does not set the height alone.
 */
import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  // The button often comes later than the title.
  row: { columnGap: 12, minHeight: 30 },
  title: { flex: 1, lineHeight: 26 },
  more: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    backgroundColor: Colors.solitude,
    dark: { backgroundColor: Colors.tundora },
  },
  moreText: { fontFamily: FONT_TEXT.ITALIC },
  description: { marginTop: 8, lineHeight: 22 },
});
