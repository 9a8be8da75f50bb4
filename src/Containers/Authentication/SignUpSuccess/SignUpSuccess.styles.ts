import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

const filling = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
/** A blurred picture fades at its edges. */
const EDGE = -24;

export const useStyles = getStylesHook(() => ({
  screen: {
    flex: 1,
    overflow: 'hidden',
    paddingHorizontal: 24,
    _paddingTop: Metrics.statusBarHeight,
    _paddingBottom: Metrics.bottomTabBarHeight - 40,
    _backgroundColor: Colors.black2,
  },
  picture: { ...filling, top: EDGE, right: EDGE, bottom: EDGE, left: EDGE },
  veil: { ...filling, _backgroundColor: Colors.black04 },
  column: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 20 },
  centred: { textAlign: 'center' },
  illustration: { width: 220, height: 220 },
  start: { alignSelf: 'stretch', marginTop: 12 },
}));
