import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

const SIZE = 20;
const BORDER = 1;

export const useStyles = getStylesHook({
  outer: { width: SIZE, height: SIZE, borderWidth: BORDER, borderColor: Colors.gray },
  square: { borderRadius: 4 },
  circle: { borderRadius: SIZE / 2 },
  /** Covers the border of the outer shape. */
  inner: {
    position: 'absolute',
    top: -BORDER,
    left: -BORDER,
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { _backgroundColor: Colors.azureRadiance },
});
