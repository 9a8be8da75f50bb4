import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, HEADER_HEIGHT, Metrics, Size } from '@/Themes';

/** What the header bar and the row of tabs cover together. */
export const COMMUNITY_HEADER_HEIGHT = HEADER_HEIGHT + Size.width50;

export const useStyles = getStylesHook({
  container: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
  tabRow: { position: 'absolute', _top: HEADER_HEIGHT, left: 0, right: 0 },
  statusBar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    _height: Metrics.statusBarHeight,
    backgroundColor: Colors.white,
  },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  // Takes up 36 by 36 and can be pressed on 46 by 46.
  search: { width: 46, height: 46, margin: -5, backgroundColor: Colors.white },
  searchIcon: { fontSize: 20 },
});
