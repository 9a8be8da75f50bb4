import { getStylesHook } from '@/HOOK/getStylesHook';
import { Metrics, Size } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  tab: { flex: 1 },
  grid: { paddingHorizontal: 6, paddingTop: 6, _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  rows: { flexGrow: 1, paddingHorizontal: 12, _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  card: { margin: 6 },
  row: { marginVertical: 6 },
}));

/** What one tab gets of the screen. */
export type TabProps = { searchText: string };
