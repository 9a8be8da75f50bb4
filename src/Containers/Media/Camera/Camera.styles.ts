import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Size } from '@/Themes';

const round = { alignItems: 'center', justifyContent: 'center' } as const;

/** The same in both schemes: what counts is the picture. */
export const useStyles = getStylesHook(() => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    _backgroundColor: Colors.black0,
  },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  /** As high as the screen: on a narrow one the sides are cut off. */
  camera: { _height: Size.screenHeight, _width: Size.screenHeight * 0.75 },
  denied: { alignItems: 'center', gap: 16, padding: 30 },
  deniedText: { textAlign: 'center', _color: Colors.vividRed },

  menu: { position: 'absolute', left: 30, right: 30, _bottom: Size.width40 + Device.BOTTOM_BAR_HEIGHT },
  button: { ...round, width: 45, height: 45, borderRadius: 22.5, _backgroundColor: Colors.white },
  ring: { ...round, width: 80, height: 80, borderRadius: 40, borderWidth: 4, _borderColor: Colors.white },
  disc: { width: 60, height: 60, borderRadius: 30, _backgroundColor: Colors.white },
  busy: { opacity: 0.5 },
  flashPlace: { ...round, position: 'absolute', top: 0, bottom: 0, left: '50%', right: 0 },
}));
