import { getStylesHook } from '@/HOOK/getStylesHook';
import { Device } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 1,
    _paddingBottom: Device.BOTTOM_BAR_HEIGHT,
  },
  button: { minHeight: 50, alignItems: 'center', justifyContent: 'center' },
}));
