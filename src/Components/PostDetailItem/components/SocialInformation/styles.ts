/*
 * Styles of the row of counts: an automatic left margin pushes the comment and share counters to
 * the far end.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    minHeight: 44,
  },
  reactions: { flexDirection: 'row', alignItems: 'center', height: 36, columnGap: 4 },
  counters: { flexDirection: 'row', marginLeft: 'auto', columnGap: 16 },
  counter: { height: 36, justifyContent: 'center' },
});
