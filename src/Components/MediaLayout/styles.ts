import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

/** The gap between neighbouring tiles. */
const SPACER_MEDIA = 2;

export const useStyles = getStylesHook({
  pair: { height: 245 },
  grid: { _height: Metrics.screenWidth + Size.width25 },
  row: { flexDirection: 'row', columnGap: SPACER_MEDIA },
  column: { rowGap: SPACER_MEDIA },
  fill: { width: '100%', height: '100%' },
  single: { width: '100%' },
  video: { ...(StyleSheet.absoluteFill as object) },
  overflow: {
    ...(StyleSheet.absoluteFill as object),
    alignItems: 'center',
    justifyContent: 'center',
    // Over a picture the colour is the same in both schemes.
    _backgroundColor: Colors.black06,
  },
});
