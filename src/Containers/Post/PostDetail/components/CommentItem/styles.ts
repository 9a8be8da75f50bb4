/*
 * Styles shared by the row, its picture and its status line.
 */
import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

/**
 * bare only overrides bubble when it comes after it in the style array. The body and the bubble
 * hug short text and stop at the column's width for long text. In the status line only age may
 * shrink, so a long one is cut before the buttons are squeezed.
 */
export const useStyles = getStylesHook({
  row: { flexDirection: 'row', columnGap: 8, marginTop: 4, paddingHorizontal: 12 },
  column: { flex: 1 },
  body: { alignSelf: 'flex-start', maxWidth: '100%' },
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: Colors.black005,
  },
  bare: { paddingHorizontal: 0, paddingVertical: 0, backgroundColor: Colors.transparent },
  text: { lineHeight: 21 },
  seeMore: { fontSize: 14, fontFamily: FONT_TEXT.SEMI_BOLD_ITALIC },
  pictureBox: { marginTop: 6 },
  picture: { borderRadius: 6 },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 34, columnGap: 16 },
  action: { flexDirection: 'row', alignItems: 'center', minHeight: 34, columnGap: 4 },
  age: { flexShrink: 1 },
  face: { width: 12, height: 12 },
});
