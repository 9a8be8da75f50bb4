import { StyleSheet } from 'react-native';

import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device } from '@/Themes';

import { textShade } from './onPicture';

/** Everything here stands on a picture that is the same in both schemes: so are its colours. */
export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, _backgroundColor: Colors.black2 },
  picture: StyleSheet.absoluteFill,
  veil: { ...StyleSheet.absoluteFill, _backgroundColor: Colors.black04 },
  scroll: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 24, paddingTop: 16, paddingBottom: 24 },
  contentAtBottom: { justifyContent: 'flex-end' },
  systemBar: { _height: Device.BOTTOM_BAR_HEIGHT },
  busy: {
    ...StyleSheet.absoluteFill,
    zIndex: 5,
    alignItems: 'center',
    justifyContent: 'center',
    _backgroundColor: Colors.black04,
  },
  // The fields under it are light.
  spinner: { padding: 16, borderRadius: 12, _backgroundColor: Colors.black06 },
  linkLine: { alignSelf: 'center', minHeight: 44, justifyContent: 'center' },
  linkText: { ...textShade, textAlign: 'center' },
  link: { _color: Colors.malibu, fontFamily: FONT_TEXT.BOLD },
  orLine: { flexDirection: 'row', alignItems: 'center', marginVertical: 16 },
  line: { flex: 1, _height: 1, _backgroundColor: Colors.white, opacity: 0.6 },
  or: { ...textShade, marginHorizontal: 12 },
  socialButtons: { gap: 12 },
  socialButton: { borderColor: Colors.silver },
  // A picture would else bring its own height.
  mark: { width: 18, height: 18 },
}));
