/*
 * Gives the flag in the country field a fixed box.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({ flag: { width: 28, height: 20 } });
