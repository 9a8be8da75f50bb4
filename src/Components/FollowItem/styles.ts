import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    minHeight: 56,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  name: { flex: 1 },
  reaction: {
    position: 'absolute',
    left: -5,
    bottom: -5,
    padding: 1,
    borderRadius: 10,
    backgroundColor: Colors.white,
    pointerEvents: 'none',
  },
  face: { width: 18, height: 18 },
  follow: { width: 86 },
});
