import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  head: { padding: 12, rowGap: 8 },
  days: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 10,
    overflow: 'hidden',
    _backgroundColor: Colors.azureRadiance01,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  map: { flexDirection: 'row', alignItems: 'center', columnGap: 8, minHeight: 44, marginVertical: -8 },
  mapPicture: { width: 20, height: 20 },
  empty: { marginTop: 40, textAlign: 'center' },
}));
