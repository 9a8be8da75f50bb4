/*
 * Styles the password field, the resend badge and the centred save button.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  password: { marginBottom: 20 },
  badge: { backgroundColor: Colors.sunsetOrange },
  save: { width: 169, alignSelf: 'center', marginTop: 16 },
});
