/*
 * Styles of the place card, whose picture fills a box that gets its height from the aspect ratio
 * set by the card and cuts off what passes its round corners.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size } from '@/Themes';

export const useStyles = getStylesHook({
  pictureBox: {
    width: '100%',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.azureRadiance02,
  },
  picture: { width: '100%', height: '100%' },
  name: { marginTop: 8, marginBottom: 8 },
  price: { _lineHeight: Size.width16 },
});
