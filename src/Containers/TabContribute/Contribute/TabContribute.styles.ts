/*
 * Holds the styles that the contribution page shares with its shortcuts, user block and rows of
 * counts, so a change here can touch several components.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

/**
 * The shortcut icon is a circle because its radius of 22 is half of its 44 by 44 box. The content
 * is padded by the height of the bottom tab bar plus a margin, which lets the last row scroll
 * clear of the bar.
 */
export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  scroll: { flex: 1 },
  content: { _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },

  shortcuts: { flexDirection: 'row', paddingHorizontal: 12, paddingTop: 12, paddingBottom: 24 },
  shortcut: { flex: 1, alignItems: 'center', rowGap: 8, paddingHorizontal: 6 },
  shortcutIcon: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.azureRadiance02,
  },
  shortcutText: { textAlign: 'center' },

  user: { alignItems: 'center', rowGap: 12, paddingHorizontal: 24, paddingBottom: 24 },
  name: { textAlign: 'center' },

  kind: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    marginHorizontal: 12,
    borderColor: Colors.concrete,
    dark: { borderColor: Colors.tundora },
  },
  line: { borderTopWidth: 1 },
  label: { flex: 1 },
}));
