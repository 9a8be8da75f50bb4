import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, HEADER_HEIGHT, Size } from '@/Themes';

/* The list is upside down: what is called top here lies at the bottom of the screen. */
export const useStyles = getStylesHook(() => ({
  list: { flex: 1 },
  rows: {
    flexGrow: 1,
    paddingTop: 5,
    _paddingBottom: HEADER_HEIGHT + Size.width10,
    dark: { _paddingBottom: Size.width10 },
  },
  systemRows: { _paddingTop: Device.BOTTOM_BAR_HEIGHT + Size.width20 },
  loading: { position: 'relative', paddingVertical: 20, backgroundColor: Colors.transparent },
  empty: { flex: 1, justifyContent: 'center' },
  emptyPicture: { width: 120, height: 120 },
  emptyText: { lineHeight: 20 },
}));
