/*
 * Styles of a feed that lies beneath floating bars. Two spacers take the heights of the upper and
 * lower bars, so the first and last posts can be scrolled clear of them.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

import { COMMUNITY_HEADER_HEIGHT } from '@/Containers/TabCommunity/TabCommunity.styles';

export const useStyles = getStylesHook(() => ({
  container: { flex: 1, backgroundColor: Colors.black005 },
  headerSpace: { _height: COMMUNITY_HEADER_HEIGHT, backgroundColor: Colors.white },
  tabBarSpace: { _height: Metrics.bottomTabBarHeight },
  placeholder: { marginTop: 6, backgroundColor: Colors.white },
  empty: { marginTop: 150 },
}));
