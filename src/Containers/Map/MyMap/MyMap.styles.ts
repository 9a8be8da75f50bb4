import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Styles } from '@/Themes';

export const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  empty: {
    alignItems: 'center',
    rowGap: 16,
    marginHorizontal: 6,
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: Colors.azureRadiance005,
  },
  small: { rowGap: 8, marginHorizontal: 0, paddingVertical: 12 },
  emptyText: { textAlign: 'center', lineHeight: 22 },
  flag: { ...Styles.circle(92), ...Styles.contentCenter, _backgroundColor: Colors.azureRadiance },
  smallFlag: Styles.circle(44),
});
