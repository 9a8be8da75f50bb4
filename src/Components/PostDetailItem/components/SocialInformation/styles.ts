import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: 12,
    minHeight: 44,
  },
  reactions: { flexDirection: 'row', alignItems: 'center', height: 36, columnGap: 4 },
  counters: { flexDirection: 'row', columnGap: 16 },
  counter: { height: 36, justifyContent: 'center' },
});
