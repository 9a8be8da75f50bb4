import { getStylesHook } from '@/HOOK/getStylesHook';
import { COLUMN_GAP } from '@/HOOK/useMediaColumn';
import { Colors, Metrics } from '@/Themes';

export const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  card: { marginTop: 0 },
  row: { _width: Metrics.screenWidth, _marginBottom: COLUMN_GAP },
});
