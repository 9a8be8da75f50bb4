import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Size, Styles } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width30 },
  cover: { width: '100%', aspectRatio: 2.6 },
  head: { padding: 12, rowGap: 8 },
  description: { lineHeight: 20 },

  task: { flexDirection: 'row', columnGap: 12, paddingHorizontal: 12, paddingVertical: 8 },
  time: { marginBottom: 4 },
  picture: { width: 100, height: 100, borderRadius: 12, backgroundColor: Colors.solitude },
  badge: {
    ...Styles.circle(24),
    ...Styles.contentCenter,
    position: 'absolute',
    top: 26,
    left: 6,
    _backgroundColor: '#FFFFFF',
  },
  texts: { flex: 1, rowGap: 4, paddingTop: 20 },
  address: { flexDirection: 'row', columnGap: 6 },
  addressText: { flex: 1 },
  map: { width: 16, height: 16 },
}));
