/*
 * Styles shared by the list screen and its rows. The remove button is a circle, its radius being
 * half its side, and lies on the picture's top right corner without taking room.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  fill: { width: '100%', height: '100%' },
  // Over a picture the colours are the same in both schemes.
  remove: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    _backgroundColor: Colors.white,
    _shadowColor: Colors.black0,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.3,
    shadowRadius: 3,
    elevation: 3,
  },
});
