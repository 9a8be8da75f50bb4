/*
 * Gives the styles of a picture in a clipped box, with grounds for light and dark and a small
 * badge in the lower left corner.
 */
import { StyleSheet } from 'react-native';

import { IS_ANDROID } from '@/Constants/platform';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

/**
 * `ground` and `missing` hold the same pair of colours, so changing one alone makes the two states
 * differ.
 */
export const useStyles = getStylesHook({
  box: { overflow: 'hidden' },
  picture: StyleSheet.absoluteFill as object,
  standIn: { dark: { opacity: 0.3 } },
  ground: { backgroundColor: Colors.concrete, dark: { backgroundColor: Colors.tundora } },
  missing: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.concrete,
    dark: { backgroundColor: Colors.tundora },
  },
  badge: {
    position: 'absolute',
    bottom: 5,
    left: 5,
    borderWidth: 1,
    borderRadius: 2,
    paddingHorizontal: 3,
    backgroundColor: Colors.white,
  },
  badgeText: { fontSize: 8, marginTop: IS_ANDROID ? -1 : 0.5 },
});
