import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  box: {
    backgroundColor: Colors.white,
    // In the dark scheme this colour would turn white, and the shadow into a glow.
    _shadowColor: Colors.mineShaft,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 3.84,
    elevation: 2,
  },
});
