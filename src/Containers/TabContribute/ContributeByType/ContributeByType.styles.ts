/*
 * Holds the styles of the list of one kind of contribution and of the items in it.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

/**
 * The side spacing is split in two: 6 on the columns and 6 on each item put an item 12 from the
 * edge, with 12 between two neighbours.
 */
export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  list: { _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  columns: { paddingHorizontal: 6 },
  item: { marginHorizontal: 6, marginBottom: 16 },
  goodsStatus: { paddingHorizontal: 8, paddingBottom: 8 },
  /** The server is asked to delete it. */
  leaving: { opacity: 0.4 },
  summary: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingHorizontal: 12,
    paddingVertical: 12,
  },
  post: { borderWidth: 1, borderColor: Colors.concrete, dark: { borderColor: Colors.tundora } },
  speaker: { width: 160, height: 160 },
}));
