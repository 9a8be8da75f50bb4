import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Styles } from '@/Themes';

export const useStyles = getStylesHook({
  container: { flexDirection: 'row', alignItems: 'flex-end', marginHorizontal: 15, overflow: 'hidden' },
  group: {
    ...Styles.circle(32),
    ...Styles.contentCenter,
    overflow: 'hidden',
    backgroundColor: Colors.concrete,
  },
  pair: { flexDirection: 'row' },
  row: { flexDirection: 'row' },
  disc: { ...Styles.circle(15), ...Styles.contentCenter, _backgroundColor: Colors.white },
  smallDisc: { ...Styles.circle(13), ...Styles.contentCenter, _backgroundColor: Colors.white },
  second: { marginStart: -3 },
  third: { marginStart: -1 },
  lifted: { bottom: 2 },
  count: { ...StyleSheet.absoluteFill, ...Styles.contentCenter, backgroundColor: Colors.black06 },
  bubble: {
    ...Styles.contentCenter,
    width: 50,
    height: 30,
    marginHorizontal: 10,
    overflow: 'hidden',
    borderRadius: 20,
    borderBottomStartRadius: 4,
    backgroundColor: Colors.white,
  },
  animation: { width: 80, height: 80 },
});
