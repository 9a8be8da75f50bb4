import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

import { getBandHeight, getPictureHeight } from './sizes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  picture: {
    position: 'absolute',
    top: 0,
    left: 0,
    _width: Metrics.screenWidth,
    _height: getPictureHeight(),
  },
  fill: { width: '100%', height: '100%' },
  band: { _height: getBandHeight(), _paddingTop: Metrics.statusBarHeight, alignItems: 'flex-end' },
  menu: { marginRight: 14, marginTop: 12 },
  content: { _paddingBottom: Metrics.bottomTabBarHeight + Size.width12 },
}));
