/*
 * Holds the styles that the bar and its items share. The focused variants contain just what
 * differs and are laid after their base style, so they win for the keys they set. The bar is
 * positioned absolutely and takes no room in the layout.
 */
import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Metrics } from '@/Themes';

/** The same in both schemes. */
const focused = { _color: Colors.azureRadiance };

/**
 * The ring is 24 wide and the avatar 22, which leaves a rim of 1 on each side for the focus
 * colour. The fixed picture height of 26 keeps the labels level beside icons of 26.
 */
export const useStyles = getStylesHook(() => ({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    _height: Metrics.bottomTabBarHeight,
    _paddingBottom: Device.BOTTOM_BAR_HEIGHT,
    backgroundColor: Colors.white,
    _borderTopWidth: 0.5,
    borderTopColor: Colors.placeholder,
    dark: { borderTopColor: Colors.mineShaft },
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  item: { alignItems: 'center' },
  picture: { height: 26, justifyContent: 'center' },
  icon: { fontSize: 26, _color: Colors.black, dark: { _color: Colors.placeholder } },
  focused,
  badge: { position: 'absolute', top: -6, right: -10 },
  avatarRing: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  avatarRingFocused: { _backgroundColor: Colors.azureRadiance },
  avatar: { width: 22, height: 22, borderRadius: 11 },
  label: { fontSize: 10, fontFamily: FONT_TEXT.MEDIUM, marginTop: 4 },
  labelFocused: { ...focused, fontFamily: FONT_TEXT.BOLD },
}));
