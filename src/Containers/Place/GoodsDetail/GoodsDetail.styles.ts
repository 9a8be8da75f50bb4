import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  rows: { _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
}));
