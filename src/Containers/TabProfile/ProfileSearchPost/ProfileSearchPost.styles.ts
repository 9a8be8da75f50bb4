import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, _paddingTop: Metrics.statusBarHeight, backgroundColor: Colors.white },
  top: { flexDirection: 'row', alignItems: 'center', columnGap: 8, height: 60, paddingHorizontal: 12 },
  box: { flex: 1 },
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: Colors.concrete,
    dark: { backgroundColor: Colors.tundora },
  },
}));
