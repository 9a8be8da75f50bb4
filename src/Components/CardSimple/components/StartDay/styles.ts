/*
 * Pins the badge to the top left corner and rounds just the corner facing the picture; a minimum
 * width keeps short month names from narrowing it.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    alignItems: 'center',
    minWidth: 56,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderBottomRightRadius: 12,
    backgroundColor: Colors.sunsetOrange,
  },
  text: { _color: Colors.white, textAlign: 'center' },
});
