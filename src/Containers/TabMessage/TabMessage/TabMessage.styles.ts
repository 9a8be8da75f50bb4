import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
  newMessage: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  field: { marginHorizontal: 12, marginTop: 4, marginBottom: 8 },
  list: { flex: 1 },
  empty: { rowGap: 12 },
  // The tab bar lies over the screen.
  rows: { flexGrow: 1, _paddingBottom: Metrics.bottomTabBarHeight + Size.width10 },
}));
