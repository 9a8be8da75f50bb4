/*
 * The message row's spacing; `flexShrink` lets a long text wrap beside the icon.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  container: { marginTop: 4 },
  text: { marginLeft: 4, flexShrink: 1 },
});
