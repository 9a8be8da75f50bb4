import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 1,
    backgroundColor: Colors.white,
    _paddingBottom: Device.BOTTOM_BAR_HEIGHT,
  },
  closed: { backgroundColor: Colors.gallery, dark: { backgroundColor: Colors.tundora } },
  button: { minHeight: 50, alignItems: 'center', justifyContent: 'center' },
}));
