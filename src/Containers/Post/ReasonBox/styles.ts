/*
 * Styles for a box over a dimmed screen. It takes at most 90% of either side, and the text shrinks
 * and scrolls so that the button keeps its room.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', _backgroundColor: Colors.black05 },
  box: {
    maxWidth: '90%',
    maxHeight: '90%',
    alignItems: 'center',
    paddingVertical: 24,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: Colors.white,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  button: { marginTop: 20 },
});
