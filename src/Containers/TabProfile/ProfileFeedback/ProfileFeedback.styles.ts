import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  rows: { _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  form: { rowGap: 14, padding: 12, borderBottomWidth: 6, borderColor: Colors.black005 },
  text: { minHeight: 120, paddingVertical: 12 },
  add: { flexDirection: 'row', alignItems: 'center', columnGap: 8, minHeight: 44 },
  item: { rowGap: 10, padding: 12, borderBottomWidth: 1, borderColor: Colors.black005 },
  answer: { rowGap: 10, marginLeft: 20, paddingLeft: 12, borderLeftWidth: 2, borderColor: Colors.black005 },
}));
