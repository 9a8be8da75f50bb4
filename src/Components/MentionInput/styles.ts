/*
 * The base look of the field's text; `textStyleProps` and `style` come after it and win.
 */
import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  input: {
    fontFamily: FONT_TEXT.MEDIUM,
    fontSize: 16,
    color: Colors.mineShaft,
    padding: 0,
    textAlignVertical: 'top',
  },
});
