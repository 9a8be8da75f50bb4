import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  overlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 10,
    alignItems: 'center',
    // In the dark scheme this colour would turn white and light the map up.
    _backgroundColor: Colors.black06,
  },
  content: { alignItems: 'center' },
  arrow: { transform: [{ rotate: '-90deg' }] },
  bubble: {
    marginTop: 4,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
});
