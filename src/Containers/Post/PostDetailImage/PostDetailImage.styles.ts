/*
 * Styles for the screen that shows a post above its media.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  card: { marginTop: 0 },
});
