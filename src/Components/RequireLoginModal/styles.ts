/*
 * Styles of the card in the sign-in dialog, which takes 0.8 of the screen's width: 320 points on a
 * screen of 400.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

export const useStyles = getStylesHook({
  card: {
    _width: Metrics.screenWidth * 0.8,
    paddingHorizontal: 24,
    paddingTop: 28,
    paddingBottom: 16,
    alignItems: 'center',
    borderRadius: 24,
    backgroundColor: Colors.white,
  },
  picture: { width: 85, height: 101.2093 },
  description: { marginVertical: 20, textAlign: 'center' },
  notNow: { textDecorationLine: 'underline' },
});
