/*
 * Sets the spacing of `fields` and `consent` for sign-up.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  fields: { gap: 16, marginBottom: 24 },
  consent: { marginTop: 12 },
});
