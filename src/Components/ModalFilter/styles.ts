/*
 * Lays out the filter panel, with buttons that share one row in equal widths.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  content: { paddingTop: 8, paddingHorizontal: 24 },
  slider: { marginBottom: 24 },
  buttons: { flexDirection: 'row', columnGap: 16 },
  button: { flex: 1, paddingHorizontal: 12, shadowOpacity: 0, elevation: 0 },
});
