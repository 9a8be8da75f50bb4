import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  noPicture: { width: '100%', aspectRatio: 1 },
  buttons: { flexDirection: 'row', columnGap: 12, margin: 12 },
  button: { flex: 1, minHeight: 44 },
  facts: { paddingHorizontal: 12, rowGap: 12 },
  line: { flexDirection: 'row', columnGap: 8 },
  lineText: { flex: 1, lineHeight: 22 },
}));
