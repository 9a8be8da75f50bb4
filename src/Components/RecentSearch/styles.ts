/*
 * Styles of the panel of former searches, its covering layer and its rows.
 */
import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Styles } from '@/Themes';

/**
 * The layer is absolute and leaves the layout around it unchanged; zIndex and, on Android,
 * elevation lift it above its siblings. In dark mode thin borders take the place of the panel's
 * shadow.
 */
export const useStyles = getStylesHook({
  layer: { position: 'absolute', top: 5, width: '100%', height: '100%', zIndex: 100, elevation: 100 },
  outside: StyleSheet.absoluteFill as object,
  panel: {
    ...(Styles.shadow as object),
    paddingVertical: 12,
    dark: {
      backgroundColor: Colors.black2,
      shadowOpacity: 0,
      elevation: 0,
      borderTopWidth: 0.75,
      borderBottomWidth: 0.75,
      borderColor: Colors.tundora,
    },
  },
  title: { paddingHorizontal: 16, marginBottom: 4 },
  item: { marginHorizontal: 16 },
  line: {
    _borderBottomWidth: 1,
    borderBottomColor: Colors.concrete,
    dark: { borderBottomColor: Colors.tundora },
  },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 44 },
  keyword: { flex: 1, fontSize: 13, lineHeight: 20 },
  remove: { padding: 8 },
});
