/*
 * Lays out the confirmation in the shared dialog box: centred texts above a picture with space
 * around it.
 */
import { dialogBox } from '@/Components/modalKit/dialogBox';
import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  box: dialogBox,
  title: { textAlign: 'center', lineHeight: 22 },
  description: { textAlign: 'center', lineHeight: 20, marginTop: 8 },
  picture: { width: 80, height: 80, marginVertical: 16 },
});
