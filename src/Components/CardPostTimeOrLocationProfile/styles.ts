import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

export const useStyles = getStylesHook({
  card: {
    _width: Metrics.screenWidth,
    _height: (Metrics.screenWidth * 8) / 15,
    marginBottom: 20,
    backgroundColor: Colors.gallery,
    dark: { backgroundColor: Colors.tundora },
  },
  shade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: '50%' },
  title: { position: 'absolute', right: 12, bottom: 12, left: 12, _color: Colors.white },
});
