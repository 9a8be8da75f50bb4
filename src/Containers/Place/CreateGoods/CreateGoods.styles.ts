import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

export const useStyles = getStylesHook({
  field: { rowGap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  price: { flex: 3, minWidth: 0 },
  choice: { flex: 3, minWidth: 0 },
  content: { minHeight: 78, paddingVertical: 12 },
  layer: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 100, elevation: 100 },
  outside: StyleSheet.absoluteFill,
  list: {
    marginTop: 4,
    marginHorizontal: 12,
    _maxHeight: Metrics.screenHeight / 3,
    borderRadius: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: Colors.concrete,
    dark: { backgroundColor: Colors.black2, borderColor: Colors.gray },
  },
  area: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  noArea: { padding: 16, textAlign: 'center' },
  loading: { position: 'relative', height: 44, _backgroundColor: Colors.transparent },
});
