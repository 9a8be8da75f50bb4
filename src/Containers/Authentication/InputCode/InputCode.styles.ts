/*
 * Spaces the address line and the submit button of the code form.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  email: { marginTop: 4, marginBottom: 20, _color: Colors.azureRadiance },
  submit: { marginTop: 24 },
});
