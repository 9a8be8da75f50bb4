/*
 * Spacing and colours for a list of posts, with a background of its own for the dark scheme.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.concrete, dark: { backgroundColor: Colors.black0 } },
  post: { marginTop: 0, marginBottom: 8 },
  placeholder: { marginBottom: 8, backgroundColor: Colors.white },
  empty: { marginTop: 150 },
  tabBarSpace: { _height: Metrics.bottomTabBarHeight },
}));
