import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  group: { flexDirection: 'row', alignItems: 'center' },
  reaction: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 1.5,
    borderColor: Colors.placeholder,
    dark: { borderColor: Colors.mineShaft },
  },
  overlapping: { marginLeft: -4 },
  count: { marginLeft: 3, top: 1 },
  close: { marginLeft: 0 },
  gap: { width: 12 },
  end: { width: 8 },
});
