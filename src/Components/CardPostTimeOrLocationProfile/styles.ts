import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

const layer = { position: 'absolute', right: 0, bottom: 0, left: 0 } as const;

export const useStyles = getStylesHook({
  card: {
    _width: Metrics.screenWidth,
    _height: (Metrics.screenWidth * 8) / 15,
    marginBottom: 20,
    backgroundColor: Colors.gallery,
    dark: { backgroundColor: Colors.tundora },
  },
  picture: { width: '100%', height: '100%', _backgroundColor: Colors.lilyWhite },
  middle: { ...layer, top: 0, alignItems: 'center', justifyContent: 'center' },
  text: { width: '70%', textAlign: 'center' },
  // Both schemes have the same background.
  words: { textAlign: 'center', _color: Colors.black },
  closed: { rowGap: 12 },
  closedText: { color: Colors.gray, dark: { color: Colors.silver } },
  shade: { ...layer, height: '50%' },
  title: { position: 'absolute', right: 12, bottom: 12, left: 12, _color: Colors.white },
});
