/*
 * Styles for the picker's grid, its tiles, the quality bar and the states without pictures. The
 * space for the system bar at the bottom belongs to one of two places: the quality bar when it
 * shows, else the list's own padding.
 */
import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Size } from '@/Themes';

/**
 * The tiles have no side margin. The grid's start padding makes the first line, and the others
 * come from the columns being one margin wider than a tile: with a width of 390 and a margin of 1,
 * a column is 389 / 3 = 129.67 and a tile 128.67. Changing one of these alone breaks the even
 * lines.
 */
const MEDIA_ITEM_MARGIN = Size.width1;
/** Three tiles and the lines around them fill the width. */
const MEDIA_ITEM_SIZE = (Size.screenWidth - 4 * MEDIA_ITEM_MARGIN) / 3;

/**
 * `as const` keeps the words as literal types, which the style types ask for once this is spread.
 */
const centered = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * Round marks have a radius of half their height. `number` has only a least width, so it can grow
 * sideways for two digits.
 */
export const useStyles = getStylesHook(() => ({
  container: { flex: 1, backgroundColor: Colors.white },
  grid: { _paddingStart: MEDIA_ITEM_MARGIN, paddingTop: 8 },
  aboveSystemBar: { _paddingBottom: Size.width20 + Device.BOTTOM_BAR_HEIGHT },

  item: {
    _width: MEDIA_ITEM_SIZE,
    _height: MEDIA_ITEM_SIZE,
    _marginBottom: MEDIA_ITEM_MARGIN,
    borderWidth: 0.5,
    borderColor: Colors.alto,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  // Over pictures the colours are the same in both schemes.
  foot: { paddingHorizontal: 6, paddingBottom: 6 },
  duration: { textAlign: 'right', _color: Colors.white },
  dimmed: { ...(StyleSheet.absoluteFill as object), ...centered, _backgroundColor: Colors.black05 },
  badge: {
    position: 'absolute',
    top: 6,
    left: 6,
    width: 22,
    height: 22,
    borderRadius: 11,
    ...centered,
    _backgroundColor: Colors.azureRadiance02,
  },
  number: {
    minWidth: 17,
    height: 17,
    borderRadius: 8.5,
    ...centered,
    _backgroundColor: Colors.azureRadiance,
  },
  numberText: { lineHeight: 17, _color: Colors.white },
  tooLarge: { position: 'absolute', top: 8.5, left: 8.5, borderRadius: 9, _backgroundColor: Colors.white },

  qualityBar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    _paddingBottom: Device.BOTTOM_BAR_HEIGHT,
    borderTopWidth: 1,
    borderTopColor: Colors.black005,
    backgroundColor: Colors.white,
  },
  quality: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },

  limited: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingBottom: 16,
  },
  limitedText: { flex: 1 },

  loading: { position: 'relative', paddingTop: 160, backgroundColor: Colors.transparent },
  empty: { ...centered, paddingHorizontal: 30, paddingTop: 120, gap: 12 },
  emptyText: { textAlign: 'center' },
  emptyPicture: { width: 120, height: 120, marginVertical: 12 },
}));
