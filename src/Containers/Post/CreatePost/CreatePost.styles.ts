import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { flex: 1 },
  author: { marginTop: 12, marginHorizontal: 12 },
  spacer: { height: 150 },
  below: { _paddingBottom: Device.BOTTOM_BAR_HEIGHT, backgroundColor: Colors.white },
  onKeyboard: { paddingBottom: 0 },
}));
