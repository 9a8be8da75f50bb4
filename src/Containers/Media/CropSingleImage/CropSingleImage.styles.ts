/*
 * Styles for the crop screen and the marks over its photo: shades outside the frame, four corners
 * and a grid of thirds. Shared pieces are spread into the single styles, which add only their
 * position. The cover lets touches through, so the gestures reach the photo beneath.
 */
import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

/**
 * Typed as a plain object so that it can be spread into other styles.
 */
const fill = StyleSheet.absoluteFill as object;
const thick = 4;
/**
 * A 25 by 25 box without borders; each corner adds the two that meet at its outer edge, which
 * draws an angle.
 */
const corner = { position: 'absolute', width: 25, height: 25, _borderColor: Colors.white } as const;
/**
 * The long side comes from two opposite offsets, the other is 1 thick. The two lines of a
 * direction are measured from opposite edges: in a frame 390 wide, the columns stand about 130
 * from the left and 130 from the right.
 */
const line = { position: 'absolute', _backgroundColor: Colors.white } as const;

/** A photo is judged against a dark ground, whatever the scheme. */
export const useStyles = getStylesHook({
  screen: { flex: 1, _backgroundColor: Colors.black },
  surface: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  fill,
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  done: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },

  // Readable on a white photo too.
  doneText: {
    _color: Colors.white,
    _textShadowColor: Colors.black06,
    textShadowRadius: 4,
    textShadowOffset: { width: 0, height: 0 },
  },

  cover: { ...fill, pointerEvents: 'none' },
  shade: { flex: 1, _backgroundColor: Colors.black, opacity: 0.4 },
  topLeft: { ...corner, top: 0, left: 0, borderTopWidth: thick, borderLeftWidth: thick },
  topRight: { ...corner, top: 0, right: 0, borderTopWidth: thick, borderRightWidth: thick },
  bottomLeft: { ...corner, bottom: 0, left: 0, borderBottomWidth: thick, borderLeftWidth: thick },
  bottomRight: { ...corner, bottom: 0, right: 0, borderBottomWidth: thick, borderRightWidth: thick },

  grid: { ...fill, borderWidth: 1, _borderColor: Colors.white },
  firstColumn: { ...line, top: 0, bottom: 0, left: '33.33%', width: 1 },
  secondColumn: { ...line, top: 0, bottom: 0, right: '33.33%', width: 1 },
  firstRow: { ...line, left: 0, right: 0, top: '33.33%', height: 1 },
  secondRow: { ...line, left: 0, right: 0, bottom: '33.33%', height: 1 },
  faint: { ...fill, opacity: 0.5 },
});
