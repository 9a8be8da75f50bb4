import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

export const useStyles = getStylesHook({
  tile: {
    flex: 1,
    _maxWidth: Metrics.screenWidth / 3,
    aspectRatio: 1,
    margin: 1,
    backgroundColor: Colors.gallery,
    dark: { backgroundColor: Colors.tundora },
  },
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: '100%', height: '100%', _backgroundColor: Colors.lilyWhite },
  text: { width: '70%', textAlign: 'center' },
  // Both schemes have the same background.
  words: { fontSize: 14, lineHeight: 26, textAlign: 'center', _color: Colors.black },
  mention: { fontSize: 14 },
  closed: { rowGap: 8, paddingHorizontal: 8 },
  closedText: { textAlign: 'center', color: Colors.gray, dark: { color: Colors.silver } },
  // Over a picture the colours are the same in both schemes.
  kind: {
    position: 'absolute',
    top: 4,
    left: 4,
    width: 20,
    height: 20,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    _backgroundColor: Colors.black04,
  },
  counters: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    rowGap: 2,
    padding: 4,
    borderRadius: 5,
    _backgroundColor: Colors.black04,
  },
  counter: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
});
