import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const ACTIONS_WIDTH = 120;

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
  actions: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  action: { width: 50, height: 50, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
