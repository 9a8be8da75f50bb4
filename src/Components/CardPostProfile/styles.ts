/*
 * Lays out a square tile with badges in two opposite corners, the kind at the top left and the
 * counters at the bottom right. The tile grows with flex, and the maximum of a third of the screen
 * keeps a lone tile in the last row from filling the whole width.
 */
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
    _backgroundColor: Colors.black06,
  },
  counter: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
});
