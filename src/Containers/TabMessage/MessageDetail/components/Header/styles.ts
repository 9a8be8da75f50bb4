/*
 * Gives the bar over the top of a conversation its styles. The bar lies above the content by
 * position and zIndex, and the layer behind its row has an opacity of 0.8 on iOS and 1 elsewhere,
 * so what is beneath shows through on iOS alone.
 */
import { StyleSheet } from 'react-native';

import { IS_IOS } from '@/Constants/platform';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

import { getHeaderHeight } from '@/Containers/TabMessage/MessageDetail/sizes';

export const useStyles = getStylesHook(() => ({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 2,
    _height: getHeaderHeight(),
    _paddingTop: Metrics.statusBarHeight,
  },
  layer: { ...StyleSheet.absoluteFill, opacity: IS_IOS ? 0.8 : 1, backgroundColor: Colors.white },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingStart: 2, paddingEnd: 18 },
  back: { backgroundColor: Colors.transparent },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 4, marginEnd: 10 },
  name: { flexShrink: 1, lineHeight: 30, color: Colors.black },
  tick: { width: 16, height: 16 },
}));
