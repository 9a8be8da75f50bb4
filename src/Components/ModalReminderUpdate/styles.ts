/*
 * Lays out the update dialog as the shared dialog box, with centred text and a button across its
 * width.
 */
import { dialogBox } from '@/Components/modalKit/dialogBox';
import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  box: dialogBox,
  title: { textAlign: 'center' },
  content: { textAlign: 'center', lineHeight: 18, marginTop: 12 },
  picture: { width: 90, height: 90, marginVertical: 16 },
  button: { alignSelf: 'stretch' },
});
