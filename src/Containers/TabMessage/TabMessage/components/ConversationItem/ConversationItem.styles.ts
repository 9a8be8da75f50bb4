import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 12,
    paddingVertical: 10,
    backgroundColor: Colors.white,
  },
  texts: { flex: 1, rowGap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  grow: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  title: { flexShrink: 1 },
  tick: { width: 16, height: 16 },
  lastMessage: { flex: 1 },
  // As wide without its buttons: a row is measured as the finger begins to move it.
  actions: { width: 120, flexDirection: 'row', alignItems: 'center', paddingRight: 12, columnGap: 8 },
  action: { width: 50, height: 50, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
