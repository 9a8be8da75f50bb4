import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

const SIDE = (Metrics.screenWidth - Size.width32) / 3;

export const useStyles = getStylesHook({
  container: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 8 },
  tile: {
    _width: SIDE,
    // Narrower places than the whole screen hold three in a row too.
    maxWidth: '32%',
    aspectRatio: 1,
    borderRadius: 8,
    overflow: 'hidden',
    marginRight: 4,
    marginBottom: 4,
  },
  fill: { width: '100%', height: '100%' },
  // Over a picture the colours are the same in both schemes.
  remove: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 26,
    height: 26,
    borderWidth: 0,
    borderRadius: 13,
    _backgroundColor: Colors.white,
  },
});
