import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size, Styles } from '@/Themes';

export const useStyles = getStylesHook({
  texts: { paddingHorizontal: 12, paddingTop: 12, rowGap: 6 },
  actions: { position: 'absolute', top: 8, right: 12, zIndex: 1, flexDirection: 'row', columnGap: 12 },
  /** On the lower edge of the pictures. */
  raised: { top: -42 },
  action: { position: 'relative', top: 0, right: 0, ...Styles.circle(34) },
  actionIcon: { _fontSize: Size.font18 },
  beside: { marginRight: 92 },
  type: { color: Colors.gray },
  address: { minHeight: 44, justifyContent: 'center' },
  line: {
    height: 1,
    marginBottom: 4,
    backgroundColor: Colors.concrete,
    dark: { backgroundColor: Colors.tundora },
  },
  fact: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  factIcon: { width: 33 },
  factText: { flex: 1 },
  description: { lineHeight: 21 },
});
