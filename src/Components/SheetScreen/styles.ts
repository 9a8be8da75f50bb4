/*
 * Styles of a sheet that stands at the lower edge of a full screen, above a dimmed backdrop. The
 * sheet's height is missing here because the component adds it at render.
 */
import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device } from '@/Themes';

/**
 * `screen` clips its content, so the sheet stays unseen while it is moved below the edge.
 */
export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  fill: { flex: 1 },
  backdrop: { ...(StyleSheet.absoluteFill as object), _backgroundColor: Colors.black0 },
  sheet: {
    width: '100%',
    _paddingBottom: Device.BOTTOM_BAR_HEIGHT,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white,
  },
  strip: { width: '100%', alignItems: 'center' },
  handle: {
    width: 40,
    height: 6,
    borderRadius: 3,
    marginTop: 8,
    marginBottom: 16,
    _backgroundColor: Colors.silver,
  },
  title: { marginBottom: 8, textAlign: 'center' },
  // Nothing shows through beneath a sheet that is held up.
  below: { position: 'absolute', top: '100%', left: 0, right: 0, backgroundColor: Colors.white },
}));
