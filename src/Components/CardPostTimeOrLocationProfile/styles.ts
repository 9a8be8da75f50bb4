/*
 * Sizes the card from the screen: full width and 8/15 of that in height, so a width of 375 gives
 * 200.
 */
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
  foot: { paddingHorizontal: 12 },
  title: { _color: Colors.white },
});
