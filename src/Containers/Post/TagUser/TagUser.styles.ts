/*
 * Styles the screen for choosing friends, including the strip of badges.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Styles } from '@/Themes';

const centered = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The strip is as high as a badge, 90, and neither grows nor shrinks, so the list takes the rest.
 * In a badge 80 wide the picture of 44 ends 18 from the right edge; the cross starts at 15 and is
 * 16 wide, so it overlaps the picture's upper corner.
 */
export const useStyles = getStylesHook(() => ({
  container: { flex: 1, backgroundColor: Colors.white },
  field: { marginHorizontal: 12 },

  strip: { height: 90, marginTop: 12, flexGrow: 0, flexShrink: 0 },
  badges: { paddingHorizontal: 4 },
  badge: { width: 80, height: 90, alignItems: 'center', paddingTop: 6 },
  avatar: Styles.circle(44),
  name: { width: '100%', paddingHorizontal: 4, marginTop: 6, textAlign: 'center' },
  remove: {
    ...Styles.circle(16),
    ...centered,
    position: 'absolute',
    top: 4,
    right: 15,
    _backgroundColor: Colors.crimson,
  },

  title: { marginVertical: 8, marginHorizontal: 12 },
  list: { flex: 1 },
  rows: { paddingHorizontal: 12, _paddingBottom: Device.BOTTOM_BAR_HEIGHT },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingVertical: 8 },
  user: { flex: 1, pointerEvents: 'none' },
  empty: { marginTop: 100 },
}));
