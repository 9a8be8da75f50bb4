/*
 * Lays out the splash so that its pictures begin above the screen's top edge, while the padding
 * keeps the layer within the screen.
 */
import { IS_IOS } from '@/Constants/platform';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Device, Metrics, Size } from '@/Themes';

// The pictures reach above the screen, as the system's launch picture does.
const above = Size.sizeHeight(75) - (IS_IOS ? 0 : Device.STATUS_BAR_HEIGHT);
/**
 * Moved up and made taller by the same amount: with 75 above a screen of 900, it runs from -75 to
 * 900.
 */
const cover = {
  position: 'absolute',
  width: '100%',
  _top: -above,
  _height: Size.screenHeight + above,
} as const;

export const useStyles = getStylesHook({
  container: { ...cover, _paddingTop: above },
  background: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  layer: { flex: 1 },
  slogan: { position: 'absolute', bottom: 25, height: 8, _width: Metrics.screenWidth, alignSelf: 'center' },
  meteor: cover,
});
