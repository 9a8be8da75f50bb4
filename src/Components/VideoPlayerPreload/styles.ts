import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

const fill = StyleSheet.absoluteFill as object;

// Over a video the colours are the same in both schemes.
export const useStyles = getStylesHook({
  box: { flex: 1, overflow: 'hidden' },
  fill,
  poster: { ...fill, _backgroundColor: Colors.black0 },
  waiting: { backgroundColor: 'transparent' },
  overlay: {
    ...fill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    _backgroundColor: Colors.black04,
  },
  mainButton: {
    width: 54,
    height: 54,
    borderRadius: 27,
    marginHorizontal: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  playButton: { borderWidth: 1, _borderColor: Colors.white, _backgroundColor: Colors.black04 },
  // The triangle looks off its middle without it.
  playGlyph: { paddingStart: 5 },
});
