/*
 * Styles for the profile screen, its head and the cover behind it. The cover's height is
 * BANNER_HEIGHT, by which its transform also reckons, so a different number here would part its
 * lower edge from the content. The list's bottom padding makes room for the tab bar.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

import { BANNER_HEIGHT } from '../components';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
  cover: { position: 'absolute', top: 0, left: 0, _width: Metrics.screenWidth, _height: BANNER_HEIGHT },
  picture: { width: '100%', height: '100%' },
  list: { _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  band: { height: 6, backgroundColor: Colors.concrete, dark: { backgroundColor: Colors.black0 } },
  title: { paddingHorizontal: 12, paddingTop: 20, paddingBottom: 12, backgroundColor: Colors.white },
  empty: { paddingVertical: 44 },
  emptyPicture: { width: 80, height: 80 },
  statusBar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    _height: Metrics.statusBarHeight,
    backgroundColor: Colors.white,
  },
}));
