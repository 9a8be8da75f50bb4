/*
 * The paddings belong to the scrolled content, not to the page, so they move along with the
 * fields.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingHorizontal: 24, paddingTop: 24, _paddingBottom: Metrics.bottomTabBarHeight },
}));
