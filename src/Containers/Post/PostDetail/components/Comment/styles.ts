/*
 * Styles for the replies under a comment; button and spinner are both 44 high, so swapping them
 * does not move the rows.
 */
import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  reply: { paddingLeft: 56 },
  /** In line with the texts of the replies. */
  more: { height: 44, justifyContent: 'center', paddingLeft: 87, paddingRight: 12 },
  moreText: { fontFamily: FONT_TEXT.SEMI_BOLD_ITALIC },
  spinner: { position: 'relative', height: 44, backgroundColor: Colors.transparent },
});
