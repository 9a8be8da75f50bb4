/*
 * Styles the screen for choosing a place, with room below the rows for the bottom bar.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  container: { flex: 1, backgroundColor: Colors.white },
  field: { marginHorizontal: 12 },
  selected: { paddingHorizontal: 12 },
  list: { flex: 1 },
  rows: { paddingHorizontal: 12, _paddingBottom: Device.BOTTOM_BAR_HEIGHT },
  empty: { marginTop: 100 },
}));
