import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Metrics, Styles } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, overflow: 'hidden' },
  beside: StyleSheet.absoluteFill as object,
  panel: {
    ...(Styles.shadow as object),
    position: 'absolute',
    left: 110,
    right: 0,
    bottom: 0,
    _height: Metrics.screenHeight * 0.9,
    borderTopLeftRadius: 50,
    backgroundColor: Colors.white,
  },
  content: { alignItems: 'center', paddingTop: 28, _paddingBottom: Device.BOTTOM_BAR_HEIGHT + 16 },
  name: { marginTop: 10, marginHorizontal: 16 },
  nameText: { textAlign: 'center' },
  count: { marginTop: 4 },
  buttons: { flexDirection: 'row', marginTop: 14, marginBottom: 10 },
  button: { width: 110, alignItems: 'center', rowGap: 6 },
  circle: { ...Styles.circle(44), ...Styles.contentCenter, backgroundColor: Colors.azureRadiance01 },
  label: { textAlign: 'center' },
}));
