/*
 * Fixes the field's height at 48 and lets the text take all the width that an optional picture and
 * the chevron leave, which keeps the chevron at the edge.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  container: { backgroundColor: Colors.white },
  field: {
    height: 48,
    borderRadius: 12,
    paddingHorizontal: 12,
    backgroundColor: Colors.concrete,
    dark: { backgroundColor: Colors.tundora },
  },
  text: { flex: 1, fontSize: 16 },
  besidePicture: { marginLeft: 8 },
  message: { marginTop: 8 },
  messageText: { marginLeft: 5 },
});
