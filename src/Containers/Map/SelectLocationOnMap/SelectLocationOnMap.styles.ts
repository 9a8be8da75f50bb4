/*
 * Holds the styles for the point picker and its parts: the header, the layers over the map and the
 * rows of the search results.
 */
import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size, Styles } from '@/Themes';

/**
 * The pin's bottom margin is twice the distance from its middle to its tip. Picture and margin are
 * centred together as a block of 60 + 48 = 108, so the picture's middle lies 54 - 30 = 24 above
 * the centre of the map and the tip falls right on it. Changing the picture's size or the margin
 * alone would make the pin point beside the chosen coordinates.
 */
export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    zIndex: 1,
    padding: 12,
    _paddingTop: Metrics.statusBarHeight + 10,
  },
  search: { flex: 1 },
  done: { paddingHorizontal: 4, minHeight: 44 },
  doneText: { fontSize: 18 },
  body: { flex: 1, overflow: 'hidden' },
  map: StyleSheet.absoluteFill,
  corner: { position: 'absolute', right: 0, bottom: 0, width: 100, height: 30 },
  middle: { ...StyleSheet.absoluteFill, ...Styles.contentCenter },
  /** The tip lies 24 below the middle of the picture. */
  pin: { width: 60, height: 60, marginBottom: 48 },
  myLocation: {
    ...Styles.square(44),
    position: 'absolute',
    right: 12,
    bottom: 35,
    paddingHorizontal: 0,
    paddingVertical: 0,
    borderWidth: 0,
  },
  myLocationIcon: { _fontSize: Size.font26 },
  address: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    rowGap: 4,
    padding: 12,
    backgroundColor: Colors.white,
  },
  addressLine: { minHeight: 22, justifyContent: 'center' },
  finding: { alignItems: 'flex-start', _backgroundColor: Colors.transparent },
  results: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white },
  noResults: { marginTop: 60 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 12,
    paddingVertical: 15,
  },
  rowTexts: { flex: 1, rowGap: 2 },
  rowAddress: { textDecorationLine: 'none', lineHeight: 24 },
}));
