import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  picture: { backgroundColor: Colors.silver },
  cover: { ...(StyleSheet.absoluteFill as object), alignItems: 'center', justifyContent: 'center' },
  // Over a picture the colours are the same in both schemes.
  playMark: {
    borderWidth: 1,
    // A triangle looks off its middle without it.
    paddingStart: 2,
    alignItems: 'center',
    justifyContent: 'center',
    _backgroundColor: Colors.black04,
    _borderColor: Colors.white,
  },
});
