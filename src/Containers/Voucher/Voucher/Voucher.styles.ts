/*
 * Holds the measures and colours of the voucher screen.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Styles } from '@/Themes';

/**
 * The dot is placed absolutely within the round filter button, so it takes no room from the icon.
 * In head, the negative margin of 6 takes back half of the 12 that area and actions add.
 */
export const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  filter: { ...Styles.circle(36), ...Styles.contentCenter, marginRight: 12 },
  dot: {
    ...Styles.circle(8),
    position: 'absolute',
    top: 4,
    right: 4,
    _backgroundColor: Colors.crimson,
  },
  field: { marginHorizontal: 12 },
  flagButton: { ...Styles.contentCenter, width: 48, height: '100%' },
  flag: { width: 28, height: 20, borderRadius: 3 },
  head: { marginHorizontal: -6, marginBottom: 4 },
  area: { marginHorizontal: 12 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    marginHorizontal: 12,
    marginVertical: 8,
  },
  create: { flex: 1, minHeight: 44 },
  mine: Styles.circle(44),
});
