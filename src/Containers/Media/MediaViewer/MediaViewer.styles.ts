import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

// Pictures lie on black: the colours are the same in both schemes.
export const useStyles = getStylesHook({
  screen: { flex: 1, overflow: 'hidden' },
  background: { ...(StyleSheet.absoluteFill as object), _backgroundColor: Colors.black0 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    _paddingTop: Metrics.statusBarHeight + Size.width15,
    paddingHorizontal: 12,
  },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, bottom: -27 },
  button: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  close: { borderRadius: 12, _backgroundColor: Colors.white },
  place: { _color: Colors.white, fontVariant: ['tabular-nums'] },
});
