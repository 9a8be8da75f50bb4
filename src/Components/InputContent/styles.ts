import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

import { LINE_HEIGHT_LONG_TEXT, LINE_HEIGHT_SHORT_TEXT } from './metrics';

export const useStyles = getStylesHook({
  box: { width: '100%', marginTop: 12, overflow: 'hidden', backgroundColor: Colors.white },
  square: { aspectRatio: 1 },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  area: { flexGrow: 1, paddingHorizontal: 16 },
  plain: { paddingHorizontal: 12, paddingBottom: 12 },
  centred: { justifyContent: 'center' },
  // As the card of the post shows it.
  short: {
    fontSize: 32,
    fontFamily: FONT_TEXT.BOLD,
    lineHeight: LINE_HEIGHT_SHORT_TEXT,
    textAlign: 'center',
    color: Colors.black,
  },
  long: {
    minHeight: 50,
    fontSize: 16,
    fontFamily: FONT_TEXT.MEDIUM,
    lineHeight: LINE_HEIGHT_LONG_TEXT,
    textAlign: 'left',
    color: Colors.black,
  },
});
