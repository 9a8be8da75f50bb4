/*
 * Centres the two fields and the button in the height the column gets.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  column: { flex: 1, justifyContent: 'center', gap: 24 },
});
