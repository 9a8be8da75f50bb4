/*
 * Spaces the grey description and the submit button around the address field.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  description: { marginTop: 8, marginBottom: 24, color: Colors.gray },
  submit: { marginTop: 24 },
});
