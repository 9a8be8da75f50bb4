import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size } from '@/Themes';

const WIDTH = 36;
const LINE_HEIGHT = 20;
const CIRCLE = 16;
const GAP = 2;

export const useStyles = getStylesHook({
  container: { width: WIDTH, justifyContent: 'center' },
  line: { height: LINE_HEIGHT, borderRadius: LINE_HEIGHT / 2 },
  circle: {
    position: 'absolute',
    left: GAP,
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    borderWidth: 0.75,
    _backgroundColor: Colors.white,
  },
  /** The right end, as far from its edge as the left end is. */
  circleOn: { transform: [{ translateX: Size.sizeWidth(WIDTH - 2 * GAP - CIRCLE) }] },
});
