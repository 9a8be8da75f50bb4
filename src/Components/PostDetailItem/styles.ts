/*
 * Styles of the post card: its background, the faded state, and a notice stripped of margin and
 * border.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  card: { marginTop: 6, backgroundColor: Colors.white },
  leaving: { opacity: 0.4 },
  blockedMore: { alignSelf: 'flex-end', paddingTop: 12, paddingRight: 12 },
  notice: { marginHorizontal: 0, borderWidth: 0 },
});
