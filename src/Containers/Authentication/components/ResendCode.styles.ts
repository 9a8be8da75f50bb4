/*
 * Styles a row at the right end with a badge for seconds and a button. A radius of 14 on a 28 by
 * 28 badge makes it a circle.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignSelf: 'flex-end', alignItems: 'center', gap: 8 },
  badge: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    _backgroundColor: Colors.gray,
  },
  seconds: { _color: Colors.white },
  button: { minHeight: 44, justifyContent: 'center' },
});
