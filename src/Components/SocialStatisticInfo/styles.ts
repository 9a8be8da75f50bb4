/*
 * Styles of the statistics row; gap and end are empty spacers.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  group: { flexDirection: 'row', alignItems: 'center' },
  count: { marginLeft: 3, top: 1 },
  gap: { width: 12 },
  end: { width: 8 },
});
