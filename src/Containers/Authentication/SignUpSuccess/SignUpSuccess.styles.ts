/*
 * Lays out the success screen as a picture, a dark veil over it and a centred column. The picture
 * and the veil are positioned absolutely, so they take no room from the column.
 */
import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

/** A blurred picture fades at its edges. */
const EDGE = -24;

/**
 * The picture reaches 24 beyond each side, so a screen 400 wide gets one of 448. overflow 'hidden'
 * on the screen cuts off that rim, and with it the faded edge.
 */
export const useStyles = getStylesHook(() => ({
  screen: {
    flex: 1,
    overflow: 'hidden',
    paddingHorizontal: 24,
    _paddingTop: Metrics.statusBarHeight,
    _paddingBottom: Metrics.bottomTabBarHeight - 40,
    _backgroundColor: Colors.black2,
  },
  picture: { position: 'absolute', top: EDGE, right: EDGE, bottom: EDGE, left: EDGE },
  veil: { ...StyleSheet.absoluteFill, _backgroundColor: Colors.black04 },
  column: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 20 },
  centred: { textAlign: 'center' },
  illustration: { width: 220, height: 220 },
  start: { alignSelf: 'stretch', marginTop: 12 },
}));
